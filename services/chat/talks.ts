import { productRecord } from '../consumer/catalogue.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { Entry } from './chats.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The sender of the chat service's own messages. */
export const SERVICE = 'kivo-chat-server';

type Line = [publisher: string, type: string, payload: Record<string, unknown>];

/**
 * A conversation that ended `ago`, with a few minutes between its messages; those of an earlier day are a day
 * older.
 */
function talk(shopper: string, seller: string, days: Line[][], ago: number, unread = 0): Entry[] {
  const now = Date.now();
  const lines = days.flatMap((day, at) =>
    day.map((line, position) => ({
      line,
      timestamp: now - ago - (days.length - 1 - at) * DAY - (day.length - 1 - position) * 4 * MINUTE,
    })),
  );
  return lines.map(({ line: [publisher, type, payload], timestamp }, at) => {
    const receipt: Entry['actions'][string] = {
      [timestamp]: [{ uuid: publisher === shopper ? seller : shopper, actionTimetoken: `${timestamp}0002` }],
    };
    return {
      timetoken: `${timestamp}0001`,
      publisher,
      message: { id: `${shopper}-${seller}-${at}`, type, payload, timestamp },
      actions: at < lines.length - unread ? { ack: receipt, read: receipt } : ({} as Entry['actions']),
    };
  });
}

const text = (publisher: string, words: string): Line => [publisher, 'text', { text: words }];

const ORDER = { orderId: '730412', orderType: 'PHYSICAL' };

/**
 * A product, or the variant that `more` names, as the seller offers it in the chat; `more` overrides the
 * catalogue's data.
 */
export function offer(shop: ShopSeed, position = 0, more: Record<string, unknown> = {}) {
  const { id, name, productType, images, ...rest } = productRecord(shop, position);
  const variant = rest.variantDetails?.variants.find(one => one.id === more.variantId);
  const { price, discountedPrice, discountPercent } = { ...rest, ...variant } as Record<string, unknown>;
  return {
    id,
    name,
    storeId: shop.id,
    price,
    discountPrice: discountedPrice,
    discountPercentage: discountPercent,
    imageId: images[0],
    productType,
    variantLabel: variant && Object.values(variant.optionValueMap).join(' • '),
    ...more,
  };
}

/** Messages of the store's side by type, apart from plain text. */
export function writings(shop: ShopSeed): Record<string, Line> {
  const seller = shop.id;
  const storeId = shop.id;
  const picture = productRecord(shop, 0).images[0];
  const imageIds = picture ? [picture] : [];
  const { orderId } = ORDER;
  return {
    productShare: [seller, 'productShare', offer(shop)],
    image: [seller, 'image', { full: picture, thumbnail: picture, multiple: [] }],
    video: [seller, 'video', { video: `VIDEO/${shop.slug}/potter` }],
    addedToCart: [SERVICE, 'addedToCart', { productName: shop.products[0]?.name }],
    orderUpdate: [
      SERVICE,
      'orderUpdate',
      { ...ORDER, orderStatus: 'ACCEPTED', title: 'Order accepted', text: 'Your order is being packed.' },
    ],
    initiateReview: [
      SERVICE,
      'initiateReview',
      { orderId, storeId, description: `How was your order from ${shop.name}?`, imageIds },
    ],
    submittedReview: [
      SERVICE,
      'submittedReview',
      {
        orderId,
        storeId,
        value: 5,
        description: 'Even nicer than in the pictures.',
        imageIds,
        senderId: '1001',
      },
    ],
    enquireConfirm: [seller, 'enquireConfirm', { storeSlug: shop.slug }],
    coupon: [
      seller,
      'coupon',
      {
        storeId,
        couponData: {
          code: 'TEA10',
          active: true,
          type: 'DISCOUNT_TYPE_PERCENT',
          discountPercent: 10,
          maxDiscountAmount: 200,
          minOrderValue: 500,
        },
        brandColor: shop.color,
        brandImageId: `IMAGE/${shop.slug}/logo`,
        city: shop.city,
        text: 'For your next cup',
      },
    ],
    returnOrder: [
      seller,
      'returnOrder',
      { orderId, storeId, itemsTitle: shop.products[0]?.name, text: 'We will send another one today.' },
    ],
  };
}

/** Three days with every kind of message. */
export function longTalk(shop: ShopSeed, shopper: string): Entry[] {
  const seller = shop.id;
  const storeId = shop.id;
  const { orderId } = ORDER;
  const product = productRecord(shop, 0);
  const picture = String(product.images[0] ?? '');
  const written = writings(shop);
  const write = (type: string) => written[type] as Line;
  return talk(
    shopper,
    seller,
    [
      [
        text(shopper, 'Hello! Do you also make these in green?'),
        text(seller, 'Hi Meera, yes. A soft sage, fired twice.'),
        [
          shopper,
          'productEnquire',
          {
            text: 'Is this one dishwasher safe?',
            productId: product.id,
            productName: product.name,
            storeId,
            productImageId: picture,
            productPrice: shop.products[0]?.price,
          },
        ],
        text(seller, 'It is, on the lower rack.'),
        write('productShare'),
        [shopper, 'imageEnquire', { text: 'What is the bowl at the back?', imageUrl: '', storeId }],
        write('image'),
        text(seller, 'This one. We make it in two sizes.'),
        text(shopper, 'Lovely, thank you'),
      ],
      [
        text(shopper, 'Good morning! I have ordered two.'),
        write('addedToCart'),
        write('orderUpdate'),
        [SERVICE, 'text', { text: `${shop.name} usually answers within an hour.` }],
        [SERVICE, 'text', { text: 'Please leave it with the neighbour.', senderId: '1001' }],
        text(seller, `Of course. You can read how we pack at https://www.example.com/${shop.slug}/packing`),
        write('video'),
        text(seller, 'Or call me at 9876512345, or write to hello@example.com.'),
        [
          shopper,
          'customProductEnquire',
          {
            text: 'Are all the products available?',
            customProductList: ['Small saucer', 'Spoon rest'],
            storeId,
          },
        ],
        write('enquireConfirm'),
        write('coupon'),
      ],
      [
        [
          SERVICE,
          'orderUpdate',
          { ...ORDER, orderStatus: 'DELIVERED', title: 'Delivered', text: 'Your order has arrived.' },
        ],
        write('initiateReview'),
        write('submittedReview'),
        [
          shopper,
          'viewStory',
          {
            text: 'Is this from your new kiln?',
            imageUrl: '',
            storyData: JSON.stringify({ slug: shop.slug, storyId: `${storeId}-sn1` }),
            storeId,
            highlightName: 'New in',
          },
        ],
        text(seller, 'Yes! The first firing went well.'),
        [
          shopper,
          'returnOrder',
          {
            issue: 'One cup has a crack',
            orderId,
            storeId,
            itemsTitle: product.name,
            comments: 'It must have happened on the way.',
            phoneNumber: '9876543210',
            text: 'One cup has a crack',
          },
        ],
        text(seller, 'Oh no, I am sorry. I will send another one today.'),
        text(shopper, 'Thank you so much'),
        text(seller, 'It is on its way.'),
        text(seller, 'Will you be at home tomorrow?'),
      ],
    ],
    20 * MINUTE,
    2,
  );
}

/** Offers of every kind of product, in all variations, and some that no card can show. */
export function offersTalk(shop: ShopSeed, shopper: string): Entry[] {
  const seller = shop.id;
  const kinds = shop.products.map((_, at): Line => [seller, 'productShare', offer(shop, at)]);
  const tomorrow = Math.floor(Date.now() / 1000) + 24 * 3600;
  const lesson = shop.products.findIndex(({ kind }) => kind === 'APPOINTMENT');
  const odd: Line[] = [
    [
      seller,
      'productShare',
      offer(shop, lesson, { suggestedTime: tomorrow, duration: { value: 45, unit: 'MINS' } }),
    ],
    [
      seller,
      'productShare',
      offer(shop, 0, {
        id: 'custom-made-for-you-0',
        name: 'Name board for the Iyers, with two sparrows',
        custom: true,
        price: 1840,
      }),
    ],
    [
      seller,
      'orderUpdate',
      {
        ...ORDER,
        orderType: undefined,
        orderStatus: 'DELIVERED',
        text: `${'Nuts &amp; bolts, '.repeat(20)}done`,
      },
    ],
    [SERVICE, 'submittedReview', { ...ORDER, storeId: shop.id, value: 4, senderId: '1001' }],
    [seller, 'coupon', { storeId: shop.id, text: 'A coupon that got lost' }],
    [seller, 'productShare', { name: { broken: true }, id: 'x' }],
    [seller, 'greetingCard', { text: 'From a newer app' }],
    [seller, 'quote', { text: 'Well said' }],
    text(seller, 'Which one do you like?'),
  ];
  return talk(shopper, seller, [[text(shopper, 'What do you have?'), ...kinds], odd], 40 * DAY);
}

const OPENINGS = [
  ['Do you deliver on Sundays?', 'We do, until noon.'],
  ['Could you wrap it as a gift?', 'With pleasure. Shall I add a card?'],
  ['How long does it keep?', 'About three weeks in a cool place.'],
  ['Is there a smaller one?', 'Not yet, but soon. I will let you know.'],
] as const;

export function shortTalk(shop: ShopSeed, shopper: string, at: number): Entry[] {
  const [question, reply] = OPENINGS[at % OPENINGS.length] ?? OPENINGS[0];
  const ago = at < 5 ? at * 3 * HOUR : at * DAY;
  return talk(shopper, shop.id, [[text(shopper, question), text(shop.id, reply)]], ago, at % 3 === 1 ? 1 : 0);
}

const A_DAY = 100;

/** A conversation with any number of messages, which are numbered. */
export function countedTalk(shop: ShopSeed, shopper: string, count: number): Entry[] {
  const lines = Array.from({ length: count }, (_, at) =>
    text(at % 2 ? shop.id : shopper, `Drawer ${at + 1} of ${count}`),
  );
  const days = Array.from({ length: Math.ceil(count / A_DAY) }, (_, day) =>
    lines.slice(day * A_DAY, (day + 1) * A_DAY),
  );
  return talk(shopper, shop.id, days, HOUR);
}
