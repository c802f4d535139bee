import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { ServiceContext, Services } from '../worlds.ts';
import { shopWithId } from './catalogue.ts';
import { collection, freshStores, homeFeed, orderCards } from './homeFeed.ts';
import { shopperOf } from './shoppers.ts';
import { storeRow } from './storeRecord.ts';

const askerOf = (c: ServiceContext) => ({ world: c.get('world'), shopper: shopperOf(c) });
const idsIn = (text = '') => text.split(',').filter(Boolean);

export const home = new Hono<Services>();

home.get('/', c =>
  answer(c, {
    widgets: homeFeed(askerOf(c), idsIn(c.req.query('visited'))),
    bottomBarInfo: {},
  }),
);

home.get('/widgets/data/:widgetId', c => {
  switch (c.req.param('widgetId')) {
    case 'fresh-stores':
      return answer(c, freshStores(askerOf(c), c.req.query('lastPageCursor')));
    case 'recent-orders':
      return answer(c, { cards: orderCards(askerOf(c)) });
    default:
      return refuse(c, 404, 'There is nothing more to show');
  }
});

home.get('/collection/:id', c => {
  const found = collection(askerOf(c), c.req.param('id'));
  return found ? answer(c, found) : refuse(c, 404, 'This collection has ended');
});

home.get('/stores/visited', c => {
  const { world, shopper } = askerOf(c);
  const shops = idsIn(c.req.query('visited')).flatMap(id => shopWithId(id) ?? []);
  return answer(
    c,
    shops.map(shop => storeRow(world, shopper, shop)),
  );
});

home.get('/stores/followed', c => {
  const { world, shopper } = askerOf(c);
  const from = Math.max(0, Number.parseInt(c.req.query('nextPageCursor') ?? '', 10) || 0);
  const next = from + (Number(c.req.query('limit')) || 15);
  const shops = shopper.follows.slice(from, next).flatMap(id => shopWithId(id) ?? []);
  return answer(c, {
    stores: shops.map(shop => storeRow(world, shopper, shop)),
    lastKeyCursor: next < shopper.follows.length ? String(next) : '',
  });
});
