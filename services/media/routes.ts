import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { SERVICES_ORIGIN } from '../../scripts/settings.mjs';
import { signOf } from '../seeds/signOf.ts';
import type { ServiceContext, Services } from '../worlds.ts';
import { animation } from './animations.ts';
import { picture, tinted } from './art/picture.ts';
import { parseMediaPath } from './parseMediaPath.ts';
import { type Upload, uploadOf } from './uploads.ts';

const DAY = 'public, max-age=86400';
const CLIPS = ['potter', 'petals', 'steam', 'evening'];

function ranged(c: ServiceContext, { type, bytes }: Upload) {
  c.header('Accept-Ranges', 'bytes');
  c.header('Content-Type', type);
  c.header('Cache-Control', DAY);
  const [, first, last] = c.req.header('range')?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!first && !last) return c.body(bytes);

  const start = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const end = first && last ? Math.min(Number(last), bytes.length - 1) : bytes.length - 1;
  if (start > end) {
    c.header('Content-Range', `bytes */${bytes.length}`);
    return c.body(null, 416);
  }
  c.header('Content-Range', `bytes ${start}-${end}/${bytes.length}`);
  return c.body(bytes.slice(start, end + 1), 206);
}

/** The video that the id names, otherwise always the same one; with `still`, its first picture. */
async function clip(id: string, still: boolean): Promise<Upload> {
  const name =
    CLIPS.find(one => id.includes(one)) ??
    CLIPS[[...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % CLIPS.length];
  const file = new URL(`videos/${name}.${still ? 'jpg' : 'mp4'}`, import.meta.url);
  return { type: still ? 'image/jpeg' : 'video/mp4', bytes: new Uint8Array(await readFile(file)) };
}

const documentNamed = (name: string) =>
  readFile(new URL(`documents/${name}`, import.meta.url), 'utf8').catch(() => undefined);

/**
 * Serves both media hosts and the dining-out app's: pictures in the requested size, videos, animations and
 * documents.
 */
export const media = new Hono<Services>();

media.get('/*', async c => {
  const path = decodeURIComponent(c.req.path).replace(/^\/[^/]+\//, '');

  if (path.endsWith('.json')) {
    const name = path.split('/').pop() ?? '';
    const text = await documentNamed(name);
    return text ? c.body(text, 200, { 'Content-Type': 'application/json' }) : c.json(animation(name));
  }

  const { kind, id, tint, ...size } = parseMediaPath(path);
  const mediaId = id.replace(/\/ik-thumbnail\.jpg$/, '').replace(/\.(mp4|mov)(\.png)?$/i, '');
  const isStill = mediaId !== id && /\.(jpg|png)$/i.test(id);
  const upload = uploadOf(mediaId);
  if (upload && !(isStill && upload.type.startsWith('video/'))) return ranged(c, upload);
  if (kind === 'video' || /\bvideo\//i.test(id))
    return ranged(c, await clip(mediaId, isStill || kind === 'image'));

  const drawn = picture(id, size, signOf);
  return c.body(tint ? tinted(drawn, tint) : drawn, 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': DAY,
  });
});

export const uploadUrl = (signature: string) => `${SERVICES_ORIGIN}/uploads/${signature}`;
