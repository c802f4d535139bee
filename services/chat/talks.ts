import { productRecord } from '../consumer/catalogue.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { Entry } from './chats.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** What the chat service writes itself. */
const SERVICE = 'kivo-chat-server';

type Line = [publisher: string, type: string, payload: Record<string, unknown>];

/** Lines of a talk that ended `ago`, a few minutes apart; those of an earlier day stand a day earlier. */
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

/** Three days with every kind of message. */
export function longTalk(shop: ShopSeed, shopper: string): Entry[] {
  const seller = shop.id;
  const storeId = shop.id;
  const orderId = '730412';
  const product = productRecord(shop, 0);
  const picture = String(product.images[0] ?? '');
  const price = shop.products[0]?.price;
  const shared = {
    id: product.id,
    name: product.name,
    storeId,
    price,
    imageId: picture,
    productType: product.productType,
  };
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
            productPrice: price,
          },
        ],
        text(seller, 'It is, on the lower rack.'),
        [seller, 'productShare', shared],
        [shopper, 'imageEnquire', { text: 'What is the bowl at the back?', imageUrl: '', storeId }],
        [seller, 'image', { full: picture, thumbnail: picture, multiple: [] }],
        text(seller, 'This one. We make it in two sizes.'),
        text(shopper, 'Lovely, thank you'),
      ],
      [
        text(shopper, 'Good morning! I have ordered two.'),
        [SERVICE, 'addedToCart', { productName: product.name }],
        [
          SERVICE,
          'orderUpdate',
          {
            orderId,
            orderStatus: 'ACCEPTED',
            orderType: 'PHYSICAL',
            title: 'Order accepted',
            text: 'Your order is being packed.',
          },
        ],
        [SERVICE, 'text', { text: `${shop.name} usually answers within an hour.` }],
        [SERVICE, 'text', { text: 'Please leave it with the neighbour.', senderId: '1001' }],
        text(seller, `Of course. You can read how we pack at https://www.example.com/${shop.slug}/packing`),
        [seller, 'video', { video: `VIDEO/${shop.slug}/potter` }],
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
        [seller, 'enquireConfirm', { storeSlug: shop.slug }],
        [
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
      ],
      [
        [
          SERVICE,
          'orderUpdate',
          {
            orderId,
            orderStatus: 'DELIVERED',
            orderType: 'PHYSICAL',
            title: 'Delivered',
            text: 'Your order has arrived.',
          },
        ],
        [
          SERVICE,
          'initiateReview',
          { orderId, storeId, description: `How was your order from ${shop.name}?`, imageIds: [picture] },
        ],
        [
          SERVICE,
          'submittedReview',
          {
            orderId,
            storeId,
            value: 5,
            description: 'Even nicer than in the pictures.',
            imageIds: [picture],
            senderId: '1001',
          },
        ],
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
