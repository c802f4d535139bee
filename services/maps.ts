import { Hono } from 'hono';
import { map } from './media/art/map.ts';
import { tile } from './media/art/tile.ts';
import { addressAt, placesLike, placeWithId } from './streets.ts';
import type { Services } from './worlds.ts';

export const maps = new Hono<Services>();

maps.get('/api/staticmap', c => {
  const [width = 400, height = 400] = (c.req.query('size') ?? '')
    .split('x')
    .map(side => Math.min(2000, Number(side) || 400));
  const markers = c.req.queries('markers') ?? [];
  const center = c.req.query('center') ?? markers[0] ?? '';
  return c.body(map({ center, size: { width, height }, markers: markers.length }), 200, {
    'Content-Type': 'image/svg+xml',
  });
});

maps.get('/tiles/:zoom/:x/:y', c => {
  const { zoom, x, y } = c.req.param();
  return c.body(tile(Number(zoom), Number(x), Number(y)), 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'max-age=3600',
  });
});

maps.get('/place/autocomplete', c => c.json({ data: placesLike(c.req.query('input') ?? '') }));

maps.get('/address/recommend', c => {
  const place = placeWithId(c.req.query('place_id') ?? '');
  const [lat = Number.NaN, lng = Number.NaN] = (c.req.query('latlng') ?? '').split(',').map(Number);
  return c.json({ data: place ? addressAt(place.lat, place.lng) : addressAt(lat, lng) });
});
