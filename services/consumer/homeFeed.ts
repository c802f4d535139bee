import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { World } from '../worlds.ts';
import { productRecord, shopWithId, shopWithSlug } from './catalogue.ts';
import { isActive, ordersOf } from './orders.ts';
import type { Shopper } from './shoppers.ts';
import { badgesOf, coverOf, followersCount, isEnabled, logoOf, storeRow } from './storeRecord.ts';

type Widget = { id: string; type: string; data?: object; [field: string]: unknown };
type Asker = { world: World; shopper: Shopper };

const named = (...slugs: string[]) => slugs.flatMap(slug => shopWithSlug(slug) ?? []);
const toStore = ({ slug }: ShopSeed, text?: string) => ({ type: 'STORE_HOME', link: slug, text });
const toCollection = (id: string, text?: string) => ({ type: 'COLLECTION', link: id, text });

function productWidget({ world, shopper }: Asker, slug: string, position = 0, size = 'SMALL'): Widget {
  const shop = shopWithSlug(slug) as ShopSeed;
  const product = productRecord(shop, position);
  return {
    id: `product-${product.id}`,
    type: 'PRODUCT_WIDGET',
    size,
    cta: { type: 'PRODUCT_PAGE', link: product.id },
    data: {
      ...product,
      image: product.images[0],
      variantOptionDetails: product.variantDetails && { options: product.variantDetails.options },
      slug: shop.slug,
      storeLogo: logoOf(shop),
      storeBadges: badgesOf(shop),
      isStoreFollowed: shopper.follows.includes(shop.id),
      storeFollowersCount: followersCount(world, shop),
    },
  };
}

/** The home's own names for some states. */
const SUB_STATUS: Record<string, string> = {
  INITIATED: 'TXN_IN_PROGRESS',
  TRANSACTION_IN_PROGRESS: 'TXN_IN_PROGRESS',
  TRANSACTION_FAILED: 'TXN_FAILED',
  CANCELLED_AUTO: 'AUTO_CANCELLED',
  CANCELLED_USER: 'USER_CANCELLED',
  CANCELLED_CC: 'CC_CANCELLED',
  CANCELLED_DISPATCH: 'DISPATCH_CANCELLED',
};
const MOST_ORDERS = 6;

export function orderCards({ world, shopper }: Asker) {
  return ordersOf(world, shopper.id)
    .slice(0, MOST_ORDERS)
    .map(order => {
      const { id, status, orderType, items, storeDetails, metadata, cancellationDetails } = order;
      return {
        id,
        slug: storeDetails.slug,
        cta: { type: 'ORDER_DETAILS', link: id },
        status: isActive(order) ? 'ACTIVE' : status.split('_')[0],
        subStatus: SUB_STATUS[status] ?? status,
        orderType,
        storeName: storeDetails.name,
        brandImage: storeDetails.settings.brandImageId,
        items: items.map(({ item, quantity }) => ({
          name: item.name,
          quantity,
          variantOptionValues: item.variantOptionValues,
          digitalAssetInfo: item.digitalAssetInfo,
        })),
        appointmentLink: metadata.appointmentLink,
        cancellationReason: cancellationDetails?.reasons[0],
      };
    });
}

const GRID_PAGE = 4;
const JOINED_LAST = named(
  ...['phool-gali', 'sourdough-sunday', 'banjara-baskets', 'shutter-stories'],
  ...['dhoop-candles', 'neem-and-petal', 'madras-tote-co', 'leaf-and-kettle'],
  ...['little-monsoon', 'cocoa-and-clove', 'kahani-books', 'pashm'],
);

/** The newest stores, a page at a time; the cursor is the position of the next page. */
export function freshStores({ shopper }: Asker, cursor = '') {
  const from = Math.max(0, Number.parseInt(cursor, 10) || 0);
  const next = from + GRID_PAGE;
  return {
    layout: { columns: 2 },
    cards: JOINED_LAST.slice(from, next).map(shop => ({
      storeId: shop.id,
      title: shop.name,
      subtitle: shop.sells.join(', '),
      image: logoOf(shop),
      backgroundImage: coverOf(shop),
      storeFollowed: shopper.follows.includes(shop.id),
      cta: toStore(shop),
    })),
    metadata: next < JOINED_LAST.length ? { nextPageCursor: String(next) } : {},
  };
}

const followCard = (shop: ShopSeed) => ({
  id: shop.id,
  slug: shop.slug,
  name: shop.name,
  enabled: isEnabled(shop),
  badges: badgesOf(shop),
  backgroundImage: coverOf(shop),
});

const picked = (shop: ShopSeed, { shows } = shop.products[0] ?? { shows: 'tote' }) => ({
  id: shop.id,
  backgroundImage: `IMAGE/${shop.slug}/${shows}-pick`,
  brandImage: logoOf(shop),
  cta: toStore(shop),
});

const smallPrices = () =>
  named(
    ...['the-pickle-jar', 'neem-and-petal', 'paper-boat-press', 'cocoa-and-clove', 'chandni-bangles'],
    ...['kahani-books', 'dhoop-candles', 'madras-tote-co', 'leaf-and-kettle', 'phool-gali'],
  ).map(shop =>
    picked(
      shop,
      shop.products.find(({ price = 0 }) => price > 0 && price < 999),
    ),
  );

const softThings = () =>
  (
    [
      ['loom-and-light', 1],
      ['dhoop-candles', 0],
      ['bombay-botanics', 1],
      ['kiln-and-co', 3],
      ['loom-and-light', 2],
      ['banjara-baskets', 0],
    ] as const
  ).flatMap(([slug, position]) =>
    named(slug).map(shop => {
      const { id, name } = productRecord(shop, position);
      return {
        id,
        entity: 'PRODUCT',
        name,
        slug,
        cta: { link: id },
        creatives: [{ id: `IMAGE/${slug}/${shop.products[position]?.shows}-wide`, type: 'IMAGE' }],
      };
    }),
  );

function followed({ shopper }: Asker): Widget {
  const stores = shopper.follows.flatMap(id => shopWithId(id) ?? []);
  if (stores.length) {
    return {
      id: 'followed-stores',
      type: 'FOLLOW_WIDGET',
      title: 'Doriv you love',
      subtitle: 'Your favourites',
      data: { cards: stores.map(followCard) },
    };
  }
  return {
    id: 'followed-stores',
    type: 'GRID_WIDGET',
    title: 'Doriv you love',
    context: { subType: 'FOLLOWED_DORIV' },
    data: { cards: [], layout: { columns: 2 } },
  };
}

function recentOrders(asker: Asker): Widget[] {
  const cards = orderCards(asker);
  if (!cards.length) return [];
  return [
    {
      id: 'recent-orders',
      type: 'GRID_WIDGET',
      title: 'Your orders',
      context: { subType: 'RECENT_ORDERS' },
      data: { cards },
    },
  ];
}

function explored(visited: string[]): Widget[] {
  const stores = visited.flatMap(id => shopWithId(id) ?? []);
  if (stores.length === 0) return [];
  return [
    {
      id: 'explored-stores',
      type: 'EXPLORE_WIDGET',
      title: 'Pick up where you left',
      subtitle: 'Stores you explored lately',
      theme: { backgroundColor: '#eef4f2' },
      data: {
        cards: stores.map(shop => ({
          id: shop.id,
          backgroundImage: logoOf(shop),
          enabled: isEnabled(shop),
        })),
      },
    },
  ];
}

export function homeFeed(asker: Asker, visited: string[]): Widget[] {
  const { world, shopper } = asker;
  const row = (slug: string, type?: string) => storeRow(world, shopper, shopWithSlug(slug) as ShopSeed, type);
  const banner = (id: string, link: string, cta: object) => ({ id, data: { link, cta } });

  return [
    {
      id: 'search',
      type: 'SEARCH_BAR_WIDGET',
      data: { marqueeText: ['Search for “ceramics”', 'Search for “birthday cake”', 'Search for “handloom”'] },
    },
    ...recentOrders(asker),
    {
      id: 'banners',
      type: 'CAROUSEL_WIDGET',
      data: {
        aspectRatio: 0.72,
        widgets: [
          banner(
            'festive',
            'IMAGE/banner/The_festive_table/sweets.candle.plates-1',
            toCollection('festive-table'),
          ),
          banner(
            'handmade',
            'IMAGE/banner/Made_by_hand,_not_in_a_hurry/teapot.basket.mug-2',
            toCollection('made-by-hand'),
          ),
          banner(
            'green',
            'IMAGE/banner/A_garden_indoors/monstera.succulent.planter-1',
            toStore(shopWithSlug('bombay-botanics') as ShopSeed),
          ),
        ],
      },
    },
    followed(asker),
    {
      id: 'spotlight',
      type: 'SPOTLIGHT_WIDGET',
      title: 'Stores of the week',
      subtitle: 'Chosen by people who shop too much',
      theme: {
        backgroundColor: '#fdf1e6',
        color: '#4a2a1c',
        buttonBackgroundColor: '#b4512f',
        buttonTextColor: '#ffffff',
      },
      data: {
        showLogo: true,
        cards: named('meera-weaves', 'sugar-lane-bakes', 'gond-tales', 'loom-and-light').map((shop, at) => ({
          id: shop.id,
          name: shop.name,
          categories: shop.sells,
          badges: badgesOf(shop),
          backgroundImage: coverOf(shop, 'spotlight'),
          overlayColor: '#2a1a24',
          label: ['Handloom', 'Baked today', 'Art', 'For your sofa'][at],
          title: [
            'Nine sarees a month',
            'Cakes with opinions',
            'Stories from the forest',
            'Evenings, made softer',
          ][at],
          subtitle: `From ${shop.city}`,
          brandImage: logoOf(shop),
          cta: toStore(shop, 'Shop Now'),
        })),
      },
    },
    { id: 'fresh-stores', type: 'GRID_WIDGET', title: 'New on Doriv', data: freshStores(asker) },
    {
      id: 'good-finds',
      type: 'STACK_WIDGET',
      title: 'Good finds today',
      data: {
        stackInfo: { columns: 2 },
        widgets: [
          productWidget(asker, 'jutti-junction'),
          productWidget(asker, 'hilltop-coffee'),
          productWidget(asker, 'indigo-thread', 0, 'LARGE'),
          productWidget(asker, 'khilona-works'),
          productWidget(asker, 'vriksha-skin'),
        ],
      },
    },
    { id: 'divider', type: 'DIVIDER_WIDGET' },
    {
      id: 'for-the-home',
      type: 'CAROUSEL_WIDGET_V2',
      title: 'For a softer home',
      data: {
        cards: softThings(),
      },
    },
    {
      id: 'at-the-wheel',
      type: 'MEDIA_COLLECTION_WIDGET',
      title: 'Watch them,make it',
      theme: { backgroundType: 'COLOR', backgroundColor: '#f4ead6', color: '#ffffff' },
      cta: toCollection('made-by-hand', 'See all makers'),
      data: {
        overlayColor: '#2a1a24',
        theme: { backgroundType: 'VIDEO', backgroundLink: 'VIDEO/kiln-and-co/potter' },
        label: 'At the wheel',
        title: 'Slow things, made well',
        collection: {
          type: 'STORE',
          data: named('kiln-and-co', 'banjara-baskets', 'gond-tales', 'khilona-works', 'pashm').map(shop =>
            picked(shop),
          ),
        },
      },
    },
    ...explored(visited),
    {
      id: 'under-999',
      type: 'COLLECTION_WIDGET',
      label: 'Small prices',
      title: 'Lovely things under ₹999',
      theme: { backgroundType: 'COLOR', backgroundColor: '#fbeee2' },
      cta: toCollection('under-999', 'Explore all'),
      data: {
        theme: { color: '#a5413c' },
        collection: {
          data: smallPrices(),
        },
      },
    },
    {
      id: 'loved-header',
      type: 'HEADER_WIDGET',
      label: 'This month',
      title: 'Loved by thousands',
      subtitle: 'The stores that shoppers come back to',
      theme: {
        backgroundType: 'IMAGE',
        backgroundLink: 'IMAGE/loved/bouquet.cake.books.teddy-1',
        backgroundOverlayColor: '#3a1a28',
        color: '#ffffff',
      },
    },
    row('tara-jewels', 'LARGE_STORE_WIDGET'),
    row('the-pickle-jar', 'LARGE_STORE_WIDGET'),
    row('sugar-lane-bakes'),
    row('om-with-ananya'),
    row('jutti-junction'),
    {
      id: 'trending',
      type: 'KEYWORDS_WIDGET',
      title: 'Trending searches',
      data: { keywords: ['Jhumkas', 'Eggless cake', 'House plants', 'Pickles'], keywordIcon: 'Trending' },
    },
    { id: 'introduction', type: 'INTRODUCTION_WIDGET' },
    {
      id: 'sell',
      type: 'HORIZONTAL_IMAGE_STRIP_WIDGET',
      title: 'Make something? Sell it here',
      subtitle: 'Your own site in ten minutes',
      cta: { text: 'Start selling', link: 'https://seller.doriv.example' },
      data: {
        logo: 'static-assets/brenzo_doriv_orange',
        images: ['mug', 'kurta', 'cake', 'earrings', 'print', 'bouquet'].map(
          thing => `IMAGE/makers/${thing}-strip-3x5`,
        ),
        footerText: 'Thirty thousand makers are here already',
      },
    },
    {
      id: 'refer',
      type: 'REFERRAL_WIDGET',
      title: 'Refer a seller',
      ctas: [
        { text: 'Get your own site', link: 'https://seller.doriv.example/start' },
        { text: 'Know somebody who sells? Tell them' },
      ],
    },
  ];
}

const COLLECTIONS: Record<
  string,
  {
    label: string;
    title: string;
    subtitle: string;
    theme: object;
    stores: string[];
    products: [string, number][];
  }
> = {
  'festive-table': {
    label: 'Celebrate',
    title: 'The festive table',
    subtitle: 'Sweets, lights and plates for a house full of people',
    theme: {
      backgroundType: 'IMAGE',
      backgroundLink: 'IMAGE/festive/sweets.candle.plates-1',
      backgroundOverlayColor: '#4a1a20',
      color: '#ffffff',
    },
    stores: ['mithai-ghar', 'dhoop-candles', 'kiln-and-co', 'cocoa-and-clove'],
    products: [
      ['mithai-ghar', 0],
      ['kiln-and-co', 2],
      ['dhoop-candles', 0],
      ['cocoa-and-clove', 0],
    ],
  },
  'made-by-hand': {
    label: 'Makers',
    title: 'Made by hand',
    subtitle: 'Not in a hurry',
    theme: {
      backgroundType: 'VIDEO',
      backgroundLink: 'VIDEO/kiln-and-co/potter',
      backgroundOverlayColor: '#2a1a24',
      color: '#ffffff',
    },
    stores: [
      'kiln-and-co',
      'loom-and-light',
      'khilona-works',
      'banjara-baskets',
      'meera-weaves',
      'gond-tales',
    ],
    products: [
      ['kiln-and-co', 0],
      ['khilona-works', 1],
    ],
  },
  'under-999': {
    label: 'Small prices',
    title: 'Lovely things under ₹999',
    subtitle: 'For yourself, or for someone who pretends not to like presents',
    theme: { color: '#4a2a1c' },
    stores: ['neem-and-petal', 'paper-boat-press', 'madras-tote-co', 'the-pickle-jar'],
    products: [
      ['neem-and-petal', 0],
      ['paper-boat-press', 0],
      ['madras-tote-co', 0],
      ['the-pickle-jar', 0],
    ],
  },
};

export function collection(asker: Asker, id: string) {
  // A collection whose products are all sold.
  if (id === 'last-year') return { widgets: [] };
  const found = Object.hasOwn(COLLECTIONS, id) ? COLLECTIONS[id] : undefined;
  if (!found) return;
  const { stores, products, ...header } = found;
  return {
    widgets: [
      { id: `${id}-header`, type: 'HEADER_WIDGET', ...header },
      {
        id: `${id}-products`,
        type: 'STACK_WIDGET',
        title: 'Take something home',
        data: {
          stackInfo: { columns: 2 },
          widgets: products.map(([slug, position]) => productWidget(asker, slug, position)),
        },
      },
      { id: `${id}-divider`, type: 'DIVIDER_WIDGET' },
      ...named(...stores).map((shop, at) =>
        storeRow(asker.world, asker.shopper, shop, at ? 'STORE_WIDGET' : 'LARGE_STORE_WIDGET'),
      ),
    ],
  };
}
