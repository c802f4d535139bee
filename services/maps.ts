import { Hono } from 'hono';
import { map } from './media/art/map.ts';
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
