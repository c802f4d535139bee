import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { cards } from './cards.ts';
import { realtime } from './chat/realtime.ts';
import { chat } from './chat/routes.ts';
import { readToken } from './chat/tokens.ts';

import { collector } from './collector.ts';
import { consumer } from './consumer/routes.ts';
import { gateway } from './gateway.ts';
import { graphqlService } from './graphql/routes.ts';
import { maps } from './maps.ts';
import { media } from './media/routes.ts';
import { uploads } from './media/uploads.ts';
import { faultsOnDemand } from './preview/faults.ts';
import { preview } from './preview/routes.ts';
import { seller } from './seller/routes.ts';
import { site } from './site/routes.ts';
import { type Services, WORLD_HEADER, worldNamed } from './worlds.ts';

export function createApp() {
  const app = new Hono<Services>();

  app.use(cors({ origin: '*', exposeHeaders: ['Content-Length', 'Content-Range'], maxAge: 600 }));
  app.use(async (c, next) => {
    c.set('world', worldNamed(c.req.header(WORLD_HEADER) ?? readToken(c.req.query('auth'))?.world));
    await next();
  });

  app.get('/health', c => c.json({ status: 'ok' }));
  app.route('/preview', preview);

  app.use(faultsOnDemand);
  app.route('/consumer', consumer);
  app.route('/seller', seller);
  app.route('/chat', chat);
  app.route('/realtime', realtime);
  app.route('/collector', collector);
  app.route('/graphql', graphqlService);
  app.route('/media', media);
  app.route('/cdn', media);
  app.route('/fervola-media', media);
  app.route('/uploads', uploads);
  app.route('/maps', maps);
  app.route('/site', site);
  app.route('/gateway', gateway);
  app.route('/cards', cards);

  app.notFound(c => c.json({ statusCode: 404, statusMessage: `Nothing answers ${c.req.path}` }, 404));
  app.onError((error, c) => {
    console.error(`${c.req.method} ${c.req.path}`, error);
    return c.json({ statusCode: 500, statusMessage: 'Something went wrong' }, 500);
  });

  return app;
}
