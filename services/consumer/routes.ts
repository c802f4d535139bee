import { Hono } from 'hono';
import type { Services } from '../worlds.ts';

export const consumer = new Hono<Services>();

consumer.get('/api/v1/config', c => c.json({ statusCode: 0, statusMessage: 'OK', data: {} }));
