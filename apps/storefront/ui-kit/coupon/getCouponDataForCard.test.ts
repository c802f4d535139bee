import { getCouponDataForCard } from './getCouponDataForCard';

const FREE = { type: 'DISCOUNT_TYPE_FREE_DELIVERY' };
const LOCAL = { ...FREE, deliveryType: 'INTRA' };

const cases = [
  {
    name: 'a capped percentage',
    coupon: { discountPercent: 20, maxDiscountAmount: 100, minOrderValue: 500 },
    title: '20% OFF',
    onStore: 'Up to ₹100',
    elsewhere: 'On orders above ₹500 | Up to ₹100',
  },
  {
    name: 'a percentage without a cap',
    coupon: { discountPercent: 20, minOrderValue: 500 },
    title: '20% OFF',
    onStore: 'Above ₹500',
    elsewhere: 'On orders above ₹500',
  },
  {
    name: 'a flat amount',
    coupon: { maxDiscountAmount: 50 },
    title: '₹50 OFF',
    onStore: 'On all orders',
    elsewhere: 'On all orders',
  },
  {
    name: 'a coupon that names no discount',
    coupon: { code: 'HELLO' },
    title: '',
    onStore: 'On all orders',
    elsewhere: 'On all orders',
  },
  {
    name: 'free delivery',
    coupon: { ...FREE, minOrderValue: 300 },
    title: 'FREE DELIVERY',
    onStore: 'Above ₹300',
    elsewhere: 'Free delivery across India on orders above ₹300',
  },
  {
    name: 'free delivery in a city with a long name',
    coupon: LOCAL,
    city: 'Thiruvananthapuram',
    title: 'FREE DELIVERY',
    onStore: 'On all orders',
    elsewhere: 'Free delivery within Thiruvananth... on all orders',
  },
  {
    name: 'free delivery in a city of twelve letters',
    coupon: LOCAL,
    city: 'Secunderabad',
    title: 'FREE DELIVERY',
    onStore: 'On all orders',
    elsewhere: 'Free delivery within Secunderabad on all orders',
  },
  {
    name: 'free delivery in an unknown city',
    coupon: LOCAL,
    title: 'FREE DELIVERY',
    onStore: 'On all orders',
    elsewhere: 'Free delivery within city on all orders',
  },
];

it.each(cases)('words $name', ({ coupon, city, title, onStore, elsewhere }) => {
  const onCard = getCouponDataForCard({ coupon, city, addCodePrefix: true });
  expect(onCard).toMatchObject({ title, description: elsewhere, codePrefix: 'Use code: ' });
  expect(getCouponDataForCard({ coupon, city, isStoreWidget: true })).toMatchObject({
    title,
    description: onStore,
    codePrefix: '',
  });
});
