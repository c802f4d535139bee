import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import type { Services } from '../worlds.ts';

/** The pages that the app shows in a web view. */
export const site = new Hono<Services>();

site.get('/terms-of-use', async c =>
  c.html(await readFile(new URL('terms-of-use.html', import.meta.url), 'utf8')),
);
