import { Hono } from 'hono';
import { SERVICES_ORIGIN } from '../../scripts/settings.mjs';
import { answer, refuse } from '../envelope.ts';
import type { ServiceContext, Services } from '../worlds.ts';
import { catalogueOf, shopWithId, shopWithSlug } from './catalogue.ts';
import { shopperOf, signedInOnly } from './shoppers.ts';
import { badgesOf, followersCount, logoOf, storeRecord } from './storeRecord.ts';

const GONE = 410;

const refuseStore = (c: ServiceContext, isKnown: boolean) =>
  isKnown ? refuse(c, GONE, 'This store is no longer available') : refuse(c, 404, 'There is no such store');

export const stores = new Hono<Services>();

stores.get('/followed-stores', signedInOnly, c => {
  const shops = shopperOf(c).follows.flatMap(id => shopWithId(id) ?? []);
  return answer(c, {
    stores: shops.map(shop => ({
      storeId: shop.id,
      storeName: shop.name,
      slug: shop.slug,
      categories: shop.sells,
      badges: badgesOf(shop),
      brandImageId: logoOf(shop),
    })),
  });
});

stores.get('/:slug', c => {
  const shop = shopWithSlug(c.req.param('slug'));
  if (!shop || shop.standing === 'DELETED') return refuseStore(c, Boolean(shop));
  return answer(c, storeRecord(c.get('world'), shop));
});

stores.get('/:slug/catalog', c => {
  const shop = shopWithSlug(c.req.param('slug'));
  if (!shop || shop.standing === 'DELETED') return refuseStore(c, Boolean(shop));
  return answer(c, catalogueOf(shop));
});

stores.get('/:slug/catalog/products/:productId', c => {
  const shop = shopWithSlug(c.req.param('slug'));
  if (!shop || shop.standing === 'DELETED') return refuseStore(c, Boolean(shop));
  const { products, categories, badges } = catalogueOf(shop);
  const product = products.find(({ id }) => id === c.req.param('productId'));
  if (!product) return refuse(c, 404, 'This product is no longer available');
  const recommendedProductIds = products.filter(one => one !== product && one.inStock).map(({ id }) => id);
  return answer(c, { product, categories, badges, recommendedProductIds });
});

stores.get('/:storeId/follow-status', signedInOnly, c =>
  answer(c, shopperOf(c).follows.includes(c.req.param('storeId'))),
);

stores.get('/:storeId/social-links', c => {
  const shop = shopWithId(c.req.param('storeId'));
  if (!shop) return refuseStore(c, false);
  const links = [
    { title: 'Instagram', type: 'INSTAGRAM', url: `https://instagram.example/${shop.slug}` },
    { title: 'Chat on WhatsApp', type: 'WHATSAPP', url: 'https://whatsapp.example/9800000000' },
    { title: `Inside ${shop.name}`, type: 'YOUTUBE', url: `https://video.example/@${shop.slug}` },
    { title: 'Visit the workshop', type: 'CALENDAR', url: `https://calendar.example/${shop.slug}` },
  ];
  return answer(c, {
    socialLinks: shop.starSeller ? links.map((link, priority) => ({ ...link, priority })) : [],
  });
});

stores.get('/:storeId/social/instagram', c => {
  const shop = shopWithId(c.req.param('storeId'));
  if (!shop) return refuseStore(c, false);
  if (!shop.starSeller) return answer(c, {});
  const pictures = shop.products.concat(shop.products).map(({ shows }, at) => {
    const url = `${SERVICES_ORIGIN}/media/kivo/image/upload/IMAGE/${shop.slug}/${shows}-insta${at}`;
    return { id: `${shop.id}-i${at}`, media_type: 'IMAGE', media_url: url, thumbnail_url: url };
  });
  const data = [
    ...pictures.slice(2),
    { id: `${shop.id}-reel`, media_type: 'VIDEO', media_url: 'https://video.example/reel' },
    { id: `${shop.id}-album`, media_type: 'CAROUSEL_ALBUM', children: { data: pictures.slice(0, 2) } },
  ];
  return answer(c, {
    user: { userName: shop.slug.replaceAll('-', '_'), followersCount: shop.followers * 2 },
    media: { data },
  });
});

export const follows = new Hono<Services>();

follows.on(['POST', 'DELETE'], '/:storeId/follow', signedInOnly, c => {
  const shop = shopWithId(c.req.param('storeId'));
  const isFollow = c.req.method === 'POST';
  if (!shop || (isFollow && shop.standing === 'DELETED')) return refuseStore(c, Boolean(shop));
  const shopper = shopperOf(c);
  shopper.follows = shopper.follows.filter(id => id !== shop.id);
  if (isFollow) shopper.follows.unshift(shop.id);
  return answer(c, { storeFollowersCount: followersCount(c.get('world'), shop) });
});
