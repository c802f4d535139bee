import { canBePaid, retryTimeLeft } from '../data/isAwaitingPayment';
import type { OrderStatus } from '../data/Order';
import { getOrderTrackingInfo, type TrackedOrder } from './orderTrackingTexts';

const order = (orderStatus: OrderStatus, more: Partial<TrackedOrder> = {}): TrackedOrder => ({
  orderStatus,
  storeDetails: { name: 'Kiln' },
  consumer: 'OrderDetailsScreen',
  ...more,
});
const secondsAgo = (seconds: number) => Date.now() / 1000 - seconds;

it.each([
  { about: 'pending', of: order('PENDING'), title: 'Order confirmation pending', cta: 'Track' },
  {
    about: 'pending while tracked',
    of: order('PENDING', { consumer: 'TrackingScreen' }),
    title: 'Order confirmation pending',
    cta: 'Cancel',
  },
  {
    about: 'a pending appointment',
    of: order('PENDING', { orderType: 'APPOINTMENT' }),
    title: 'Waiting for Confirmation',
    cta: 'Cancel',
  },
  {
    about: 'a pending download, which can’t be given back',
    of: order('PENDING', { orderType: 'DIGITAL' }),
    title: 'Order confirmation pending',
    cta: 'None',
  },
  {
    about: 'unpaid, just now',
    of: order('INITIATED', { createdAt: secondsAgo(290) }),
    title: 'Payment failed',
    cta: 'RetryPayment',
  },
  {
    about: 'unpaid for long',
    of: order('INITIATED', { createdAt: secondsAgo(301) }),
    title: 'Payment failed',
    cta: 'Reorder',
  },
  { about: 'unpaid since nobody knows', of: order('INITIATED'), title: 'Payment failed', cta: 'Reorder' },
  {
    about: 'an unpaid plan',
    of: order('INITIATED', { orderType: 'PLAN' }),
    title: 'Payment failed',
    cta: 'RetryPayment',
  },
  { about: 'delivered', of: order('DELIVERED'), title: 'Order delivered', cta: 'Reorder' },
  { about: 'returned', of: order('CANCELLED_DISPATCH'), title: 'Returning to seller', cta: 'Reorder' },
])('$about: “$title”, $cta', ({ of, title, cta }) => {
  expect(getOrderTrackingInfo(of)).toMatchObject({ header: { title }, ctaType: cta });
});

it.each(['INITIATED', 'TRANSACTION_IN_PROGRESS', 'TRANSACTION_FAILED', 'PAYMENT_FAILED'] as const)(
  'offers to pay what can be paid: %s',
  status => {
    for (const orderType of [undefined, 'PHYSICAL', 'DIGITAL', 'NEW' as 'PLAN'] as const) {
      for (const createdAt of [secondsAgo(290), secondsAgo(301)]) {
        const { ctaType } = getOrderTrackingInfo(order(status, { orderType, createdAt })) ?? {};
        expect(ctaType).toBe(
          canBePaid({ id: 'o1', status, orderType, createdAt }) ? 'RetryPayment' : 'Reorder',
        );
      }
    }
  },
);

it('promises no longer time to pay on a phone whose clock is behind', () => {
  expect(retryTimeLeft(secondsAgo(-86_400))).toBe(300_000);
});

const description = (of: TrackedOrder, isGuest = false) =>
  getOrderTrackingInfo(of, isGuest)?.body?.description;

it('tells when it will come, or else whom to ask', () => {
  expect(description(order('PENDING', { orderDeliveryETA: '2 - 4 days' }))).toMatch(
    /soon and deliver to your address in 2 - 4 days$/,
  );
  expect(description(order('ACCEPTED'))).toMatch(
    /dispatch\. Chat now with the Kiln for more delivery details\.$/,
  );
});

it.each(['PENDING', 'ACCEPTED'] as const)('speaks of no delivery for a file: %s', status => {
  const file = order(status, { orderType: 'DIGITAL', orderDeliveryETA: '2 - 4 days' });
  expect(description(file)).toMatch(/(soon|by Kiln)$/);
});

it('knows no words for a status that the server invents', () => {
  expect(getOrderTrackingInfo(order('constructor' as OrderStatus))).toBeUndefined();
});

describe('on its way', () => {
  const shipped = (shippingDetails: TrackedOrder['shippingDetails'], isGuest = false) =>
    getOrderTrackingInfo(order('IN_TRANSIT', { shippingDetails }), isGuest)?.body;
  const THIRD = { partner: 'MERCHANT_THIRD_PARTY', courierPartner: 'Blue Kite' };

  it.each([
    {
      about: 'a courier with a link',
      shipping: { ...THIRD, trackInfo: 'https://kite.example/1' },
      body: {
        description: 'Delivery via Blue Kite\n\nTrack your order:',
        trackUrl: 'https://kite.example/1',
      },
    },
    {
      about: 'a courier with a number',
      shipping: { ...THIRD, trackInfo: 'BK 1' },
      body: { description: 'Delivery via Blue Kite\n\nTracking info:', awb: 'BK 1' },
    },
    {
      about: 'a seller’s link that is none',
      shipping: { ...THIRD, trackInfo: 'file:///etc' },
      body: { description: 'Delivery via Blue Kite\n\nTracking info:', awb: 'file:///etc' },
    },
    {
      about: 'the seller',
      shipping: { partner: 'MERCHANT_FLEET', deliveryAgent: { name: 'Ravi', contactInfo: '98' } },
      body: {
        description: 'Kiln will deliver your order directly\n\nContact Number:',
        mobile: '98',
        agentName: 'Ravi',
      },
    },
    {
      about: 'the platform',
      shipping: { partner: 'TORVA', trackInfo: 'kite.example/2' },
      body: {
        description: 'Track your order on Brenzo Courier\n\nTrack your order here:',
        trackUrl: 'https://kite.example/2',
      },
    },
    { about: 'nobody known yet', shipping: undefined, body: undefined },
  ])('with $about', ({ shipping, body }) => {
    expect(shipped(shipping)).toEqual(body);
  });

  it('says it to a guest in other words', () => {
    expect(shipped({ partner: 'TORVA', trackInfo: 'kite.example/2' }, true)?.description).toBe(
      'We have dispatched your order via Brenzo Courier\n\nTrack your order :',
    );
  });
});

it('keeps some of a seller’s reasons from a guest', () => {
  const cancelled = order('CANCELLED_SELLER', { cancellationDetails: { reasons: ['NOT_OPERATIONAL'] } });
  expect(description(cancelled)).toMatch('is currently not taking any orders');
  expect(description(cancelled, true)).toBe('');
});
