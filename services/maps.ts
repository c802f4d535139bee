import { Hono } from 'hono';
import { map } from './media/art/map.ts';
import { tile } from './media/art/tile.ts';
import { addressAt, placesLike, placeWithId } from './streets.ts';
import type { ServiceContext, Services } from './worlds.ts';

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

const search = (c: ServiceContext) => c.json({ data: placesLike(c.req.query('input') ?? '') });

const answerFor = (c: ServiceContext, placeId = '', point: (string | undefined)[] = []) => {
  const { lat, lng } = placeWithId(placeId) ?? { lat: Number(point[0]), lng: Number(point[1]) };
  return c.json({ data: addressAt(lat, lng) });
};

maps.get('/place/autocomplete', search);
maps.get('/address/recommend', c => answerFor(c, c.req.query('place_id'), c.req.query('latlng')?.split(',')));

/** The same service at the address that web pages use. */
export const locations = new Hono<Services>();

locations.get('/autocomplete', search);
locations.get('/', c => answerFor(c, c.req.query('placeId'), [c.req.query('lat'), c.req.query('lng')]));
