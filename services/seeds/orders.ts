export type OrderSeed = {
  id: string;
  /** An id of `shoppers.ts`; missing for a guest's order. */
  by?: string;
  shop: string;
  /** Positions of the products in the shop's seed, with their quantities. */
  lines: [position: number, quantity: number][];
  status: string;
  minutesAgo: number;
  /** The coupon's discount, in rupees. */
  couponDiscount?: number;
  deliveryFee?: { value: number; finalValue: number };
  paidBy?: 'UPI' | 'CARD' | 'NETBANKING';
  stars?: number;
  shippingDetails?: object;
  cancellationDetails?: { reasons: string[]; description?: string };
  refund?: 'INITIATED' | 'PROCESSING' | 'COMPLETED';
  return?: { status: string; resolutionDetails?: object };
  appointmentLink?: string;
};

const HOUR = 60;
const DAY = 24 * HOUR;

const COURIER = {
  partner: 'MERCHANT_THIRD_PARTY',
  courierPartner: 'Blue Kite',
  trackInfo: 'https://bluekite.example/track/BK7304',
};

/** Orders that Meera also sees on her home. */
const MEERAS: OrderSeed[] = [
  {
    id: '730412',
    shop: 'kiln-and-co',
    lines: [[0, 2]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY,
    shippingDetails: COURIER,
  },
  {
    id: '730388',
    shop: 'om-with-ananya',
    lines: [[0, 1]],
    status: 'ACCEPTED',
    minutesAgo: 3 * DAY,
    appointmentLink: 'https://meet.example/om-ananya',
  },
  { id: '730251', shop: 'paper-boat-press', lines: [[3, 1]], status: 'DELIVERED', minutesAgo: 9 * DAY },
  {
    id: '729904',
    shop: 'mithai-ghar',
    lines: [[1, 1]],
    status: 'CANCELLED_SELLER',
    minutesAgo: 34 * DAY,
    cancellationDetails: { reasons: ['ITEMS_OUT_OF_STOCK'] },
    refund: 'COMPLETED',
  },
];

/** Orders in every possible state, the latest first. */
const STATES: Omit<OrderSeed, 'id'>[] = [
  { shop: 'kiln-and-co', lines: [[0, 1]], status: 'INITIATED', minutesAgo: 1 },
  { shop: 'kiln-and-co', lines: [[1, 1]], status: 'TRANSACTION_FAILED', minutesAgo: 2 },
  { shop: 'indigo-thread', lines: [[0, 1]], status: 'TRANSACTION_IN_PROGRESS', minutesAgo: 3 },
  {
    shop: 'kiln-and-co',
    lines: [
      [0, 2],
      [1, 1],
      [2, 1],
    ],
    status: 'PENDING',
    minutesAgo: 20,
    couponDiscount: 100,
    deliveryFee: { value: 60, finalValue: 0 },
  },
  { shop: 'om-with-ananya', lines: [[0, 1]], status: 'PENDING', minutesAgo: 40 },
  { shop: 'om-with-ananya', lines: [[1, 1]], status: 'PENDING', minutesAgo: 50 },
  { shop: 'paper-boat-press', lines: [[3, 1]], status: 'INITIATED', minutesAgo: HOUR },
  { shop: 'tara-jewels', lines: [[0, 1]], status: 'ACCEPTED', minutesAgo: 5 * HOUR, paidBy: 'CARD' },
  {
    shop: 'om-with-ananya',
    lines: [[0, 1]],
    status: 'ACCEPTED',
    minutesAgo: 6 * HOUR,
    appointmentLink: 'https://meet.example/om-ananya',
  },
  { shop: 'om-with-ananya', lines: [[1, 1]], status: 'ACCEPTED', minutesAgo: 7 * HOUR },
  { shop: 'neem-and-petal', lines: [[1, 2]], status: 'READY_FOR_PICKUP', minutesAgo: DAY },
  {
    shop: 'kiln-and-co',
    lines: [[0, 1]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY,
    shippingDetails: COURIER,
  },
  {
    shop: 'jutti-junction',
    lines: [[0, 1]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY + 1,
    shippingDetails: { ...COURIER, trackInfo: 'BK 7305 221' },
  },
  {
    shop: 'sugar-lane-bakes',
    lines: [[0, 1]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY + 2,
    shippingDetails: {
      partner: 'MERCHANT_FLEET',
      deliveryAgent: { name: 'Ravi', contactInfo: '9800000011' },
    },
  },
  {
    shop: 'pashm',
    lines: [[0, 1]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY + 3,
    shippingDetails: { partner: 'TORVA', trackInfo: 'courier.example/TV-88210' },
  },
  { shop: 'cocoa-and-clove', lines: [[0, 1]], status: 'IN_TRANSIT', minutesAgo: 2 * DAY + 4 },
  { shop: 'hilltop-coffee', lines: [[0, 2]], status: 'DELIVERED', minutesAgo: 5 * DAY },
  {
    shop: 'bombay-botanics',
    lines: [[0, 1]],
    status: 'DELIVERED',
    minutesAgo: 6 * DAY,
    stars: 4,
    shippingDetails: COURIER,
  },
  { shop: 'om-with-ananya', lines: [[0, 1]], status: 'DELIVERED', minutesAgo: 7 * DAY },
  { shop: 'om-with-ananya', lines: [[2, 1]], status: 'DELIVERED', minutesAgo: 8 * DAY, stars: 5 },
  { shop: 'paper-boat-press', lines: [[3, 1]], status: 'DELIVERED', minutesAgo: 9 * DAY },
  { shop: 'om-with-ananya', lines: [[1, 1]], status: 'DELIVERED', minutesAgo: 10 * DAY },
  { shop: 'monsoon-mercantile', lines: [[0, 1]], status: 'DELIVERED', minutesAgo: 11 * DAY },
  { shop: 'kiln-and-co', lines: [[1, 1]], status: 'PAYMENT_FAILED', minutesAgo: 12 * DAY },
  {
    shop: 'kiln-and-co',
    lines: [[2, 1]],
    status: 'CANCELLED_USER',
    minutesAgo: 13 * DAY,
    refund: 'INITIATED',
  },
  {
    shop: 'mithai-ghar',
    lines: [[1, 1]],
    status: 'CANCELLED_SELLER',
    minutesAgo: 14 * DAY,
    cancellationDetails: {
      reasons: ['ITEMS_OUT_OF_STOCK'],
      description: 'The last box went to a wedding. Write to us on Monday, there will be more.',
    },
    refund: 'PROCESSING',
  },
  {
    shop: 'om-with-ananya',
    lines: [[0, 1]],
    status: 'CANCELLED_SELLER',
    minutesAgo: 15 * DAY,
    cancellationDetails: { reasons: ['TIME_SLOT_NOT_FEASIBLE'] },
    refund: 'COMPLETED',
  },
  {
    shop: 'kiln-and-co',
    lines: [[0, 1]],
    status: 'CANCELLED_CC',
    minutesAgo: 16 * DAY,
    cancellationDetails: { reasons: ['You asked our team to cancel this order'] },
    refund: 'COMPLETED',
  },
  {
    shop: 'kiln-and-co',
    lines: [[0, 1]],
    status: 'CANCELLED_AUTO',
    minutesAgo: 17 * DAY,
    refund: 'COMPLETED',
  },
  {
    shop: 'kiln-and-co',
    lines: [[1, 1]],
    status: 'CANCELLED_RTO',
    minutesAgo: 18 * DAY,
    cancellationDetails: { reasons: ['Nobody answered the door, twice'] },
    refund: 'PROCESSING',
  },
  { shop: 'kiln-and-co', lines: [[1, 1]], status: 'CANCELLED_RTO_DELIVERED', minutesAgo: 19 * DAY },
  { shop: 'kiln-and-co', lines: [[1, 1]], status: 'CANCELLED_DISPATCH', minutesAgo: 20 * DAY },
  ...[
    { status: 'PENDING' },
    { status: 'IN_PROGRESS' },
    {
      status: 'REJECTED',
      resolutionDetails: {
        reason: 'The glaze is meant to be like this',
        details: 'Each one runs differently.',
      },
    },
    {
      status: 'CLOSED',
      resolutionDetails: {
        resolutionType: 'REFUND',
        details: 'Sorry about the crack.',
        images: ['IMAGE/kiln-and-co/mug-r1', 'IMAGE/kiln-and-co/mug-r2'],
      },
    },
    { status: 'REFUNDED' },
    { status: 'EXCHANGED' },
    { status: 'OTHER' },
  ].map((request, at) => ({
    shop: 'kiln-and-co',
    lines: [
      [0, 2],
      [2, 1],
    ] as OrderSeed['lines'],
    status: 'DELIVERED',
    minutesAgo: (21 + at) * DAY,
    stars: 3,
    return: request,
  })),
];

/** Older orders, so that the list has several pages. */
const OLDER = Array.from({ length: 30 }, (_, at) => ({
  shop: ['kiln-and-co', 'hilltop-coffee', 'indigo-thread'][at % 3] as string,
  lines: [[at % 2, 1 + (at % 3)]] as OrderSeed['lines'],
  status: 'DELIVERED',
  minutesAgo: (40 + at * 6) * DAY,
  stars: at % 6,
}));

export const ORDERS: readonly OrderSeed[] = [
  ...MEERAS.map(order => ({ ...order, by: 'meera' })),
  ...[...STATES, ...OLDER].map((order, at) => ({ ...order, id: String(720_499 - at), by: 'kavita' })),
  // All items of this order can still be returned.
  {
    id: '730301',
    by: 'farah',
    shop: 'kiln-and-co',
    lines: [
      [0, 2],
      [1, 1],
      [2, 1],
    ],
    status: 'DELIVERED',
    minutesAgo: 3 * DAY,
  },
  { id: '710001', shop: 'kiln-and-co', lines: [[0, 1]], status: 'PENDING', minutesAgo: 30 },
  { id: '710002', shop: 'kiln-and-co', lines: [[0, 1]], status: 'DELIVERED', minutesAgo: 4 * DAY },
  {
    id: '710003',
    shop: 'pashm',
    lines: [[0, 1]],
    status: 'IN_TRANSIT',
    minutesAgo: 2 * DAY,
    shippingDetails: { partner: 'TORVA', trackInfo: 'https://courier.example/TV-88211' },
  },
];
