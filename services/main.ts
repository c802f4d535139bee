import { serve } from '@hono/node-server';
import { SERVICES_ORIGIN, SERVICES_PORT } from '../scripts/settings.mjs';
import { createApp } from './app.ts';

const server = serve({ fetch: createApp().fetch, port: SERVICES_PORT, hostname: '127.0.0.1' }, () => {
  console.log(`Local services answer at ${SERVICES_ORIGIN}`);
});

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${SERVICES_PORT} is taken. Free it, or choose another: SERVICES_PORT=4011`);
  process.exit(1);
});
