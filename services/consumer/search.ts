import { Hono } from 'hono';
import { answer } from '../envelope.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { Services } from '../worlds.ts';
import { openShops, shopWithId } from './catalogue.ts';
import { coverOf, logoOf } from './storeRecord.ts';

const PAGE = 10;

/** A shop's searchable texts, the most important first; results are ranked by where they match. */
const wordsOf = ({ name, sells, city, products }: ShopSeed) => [
  name,
  ...sells,
  ...products.map(product => product.name),
  ...products.map(product => product.shows),
  city,
];

function find(query: string) {
  const wanted = query.trim().toLowerCase();
  if (!wanted) return [];
  const rank = (shop: ShopSeed) => wordsOf(shop).findIndex(text => text.toLowerCase().includes(wanted));
  return openShops.filter(shop => rank(shop) >= 0).sort((one, other) => rank(one) - rank(other));
}

export const search = new Hono<Services>();

search.get('/search', c => {
  const found = find(c.req.query('query') ?? '');
  const from = Math.max(0, Number.parseInt(c.req.query('cursor') ?? '', 10) || 0);
  const next = from + (Number(c.req.query('pageSize')) || PAGE);
  const data = found.slice(from, next).map(shop => ({
    id: shop.id,
    name: shop.name,
    slug: shop.slug,
    brandImageId: logoOf(shop),
    backgroundImageId: coverOf(shop),
  }));
  const queryAnalytics = { id: `query-${found.length}`, indexName: 'stores' };
  return answer(c, {
    results: [{ searchType: 'STORE', totalHits: found.length, queryAnalytics, data }],
    nextPageCursor: next < found.length ? String(next) : '',
  });
});

search.get('/search/suggest', c => {
  const query = decodeURIComponent(c.req.query('query') ?? '');
  const shops = find(query).slice(0, 4);
  const keywords = [...new Set(shops.flatMap(({ sells }) => sells))].slice(0, 3);
  return answer(c, [
    ...keywords.map(keyword => ({ type: 'KEYWORD', keyword })),
    ...shops.map(shop => ({
      type: 'STORE',
      id: shop.id,
      name: shop.name,
      slug: shop.slug,
      brandImageId: logoOf(shop),
    })),
  ]);
});

search.get('/presearch', c => {
  const recent = ['1001', '1201', '1301', '1405'].flatMap(id => shopWithId(id) ?? []);
  return answer(c, {
    widgets: [
      { id: 'presearch-bar', type: 'SEARCH_BAR_WIDGET', data: { marqueeText: ['Search for “ceramics”'] } },
      {
        id: 'past',
        type: 'KEYWORDS_WIDGET',
        title: 'Your last searches',
        context: { subType: 'PAST_SEARCHES' },
        data: { keywords: ['Mugs', 'Anklets'] },
      },
      {
        id: 'trending',
        type: 'KEYWORDS_WIDGET',
        title: 'Trending searches',
        data: { keywords: ['Jhumkas', 'Eggless cake', 'House plants', 'Pickles'] },
      },
      { id: 'divider', type: 'DIVIDER_WIDGET' },
      {
        id: 'recent',
        type: 'CAROUSEL_WIDGET_V2',
        title: 'Seen lately',
        context: { subType: 'RECENT_DORIV' },
        data: {
          cards: recent.map(shop => ({
            id: shop.id,
            entity: 'STORE',
            name: shop.name,
            slug: shop.slug,
            cta: { link: shop.slug },
            creatives: [{ id: coverOf(shop), type: 'IMAGE' }],
          })),
        },
      },
    ],
  });
});
