import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { Services } from '../worlds.ts';

export type Upload = { type: string; bytes: Uint8Array<ArrayBuffer> };

/** A signed URL accepts a single file with the announced type and length. */
type Promised = { mediaId: string; contentType: string; contentLength?: number };

const LARGEST = 100 * 1024 * 1024;
const promised = new Map<string, Promised>();
const stored = new Map<string, Upload>();

export const uploadOf = (mediaId: string) => stored.get(mediaId);

export function promiseUpload({
  contentType,
  contentLength,
}: {
  contentType: string;
  contentLength?: number;
}) {
  const signature = randomUUID();
  const folder = contentType.startsWith('image/')
    ? 'IMAGE'
    : contentType.startsWith('video/')
      ? 'VIDEO'
      : 'FILE';
  const mediaId = `${folder}/uploads/${randomUUID()}`;
  promised.set(signature, { mediaId, contentType, contentLength });
  return { signature, mediaId };
}

export const uploads = new Hono<Services>();

uploads.put('/:signature', async c => {
  const signature = c.req.param('signature');
  const expected = promised.get(signature);
  if (!expected) return c.text('This URL is not signed or was used', 403);

  const type = c.req.header('content-type') ?? '';
  if (type !== expected.contentType) return c.text(`Signed for ${expected.contentType}, not ${type}`, 403);
  const bytes = new Uint8Array(await c.req.arrayBuffer());
  if (bytes.length === 0 || bytes.length > LARGEST) return c.text('The file is empty or too large', 400);

  promised.delete(signature);
  stored.set(expected.mediaId, { type, bytes });
  return c.body(null, 200);
});
