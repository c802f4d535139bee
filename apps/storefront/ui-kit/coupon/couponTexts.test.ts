import { type Coupon, getCouponData } from './couponTexts';

const FREE = { type: 'DISCOUNT_TYPE_FREE_DELIVERY' };

const cases: { coupon: Coupon; city?: string; title: string; description: string }[] = [
  {
    coupon: { discountPercent: 20, maxDiscountAmount: 100, minOrderValue: 500 },
    title: '20% OFF',
    description: 'On all orders with a minimum order value of ₹500 | Upto ₹100',
  },
  { coupon: { maxDiscountAmount: 100 }, title: '₹100 OFF', description: 'On all orders' },
  { coupon: {}, title: '-', description: 'On all orders' },
  {
    coupon: { ...FREE, deliveryType: 'INTRA' },
    city: 'Pune',
    title: 'FREE DELIVERY',
    description: 'Free delivery within Pune on all orders',
  },
  {
    coupon: FREE,
    title: 'FREE DELIVERY',
    description: 'Free delivery pan india, outside city on all orders',
  },
  {
    coupon: { ...FREE, deliveryType: 'MOON', minOrderValue: 499 },
    city: 'Thiruvananthapuram',
    title: 'FREE DELIVERY',
    description: 'Free delivery pan india, outside Thiruvananth... on orders above ₹499',
  },
  {
    coupon: FREE,
    city: 'Twelve chars',
    title: 'FREE DELIVERY',
    description: 'Free delivery pan india, outside Twelve chars on all orders',
  },
];

it.each(cases)('words $title: $description', ({ coupon, city, title, description }) => {
  expect(getCouponData(coupon, city)).toMatchObject({ title, description });
});

it.each([
  [undefined, 'Can be availed by all customers'],
  [[], 'Can be availed by all customers'],
  [['PURCHASED', 'NEW_USER'], 'Can be availed by repeat customers'],
  [['constructor'], undefined],
])('segments %j: %s', (segments, segmentInfo) => {
  expect(getCouponData({ segments }).segmentInfo).toBe(segmentInfo);
});
