import { Hono } from 'hono';
import { SERVICES_ORIGIN } from '../../scripts/settings.mjs';
import { answer, refuse } from '../envelope.ts';
import { uploadUrl } from '../media/routes.ts';
import { promiseUpload } from '../media/uploads.ts';
import type { Services } from '../worlds.ts';

type Announced = { contentType?: string; fileName?: string; contentLength?: number; source?: string };

export const seller = new Hono<Services>();

seller.post('/api/v1/media/generate-signed-url', async c => {
  const { contentType, contentLength } = await c.req.json<Announced>();
  if (!contentType) return refuse(c, 400, 'contentType is missing');
  const { signature, mediaId } = promiseUpload({ contentType, contentLength });
  return answer(c, { url: uploadUrl(signature), headers: { 'Content-Type': contentType }, mediaId });
});

seller.get('/api/v1/media/signed-url', c => {
  const mediaId = c.req.query('mediaId');
  if (!mediaId) return refuse(c, 400, 'mediaId is missing');
  return answer(c, { url: `${SERVICES_ORIGIN}/media/kivo/raw/upload/${mediaId}` });
});
