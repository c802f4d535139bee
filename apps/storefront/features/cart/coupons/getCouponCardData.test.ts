import { getCouponCardData } from './getCouponCardData';

const actions = { onApply: jest.fn(), onRemove: jest.fn(), onViewAllCoupons: jest.fn() };
const best = { coupon: { code: 'MUGS10', maxDiscountAmount: 150.5 } };
const applied = { code: 'MUGS10', applied: true, discountAmount: 1250 };

const cases = [
  {
    name: 'has no offer',
    cart: {},
    says: ['Coupons & discounts', 'View all coupons', undefined, undefined],
    does: actions.onViewAllCoupons,
  },
  {
    name: 'offers the most that the best coupon takes off',
    cart: { bestCoupon: best },
    says: ['Save ₹150.50 off on this order', 'Use code: ', 'Apply', 'View all coupons'],
    does: actions.onApply,
  },
  {
    name: 'offers what the best coupon takes off this cart',
    cart: { bestCoupon: { ...best, discountAmount: 99.5 } },
    says: ['Save ₹99.50 off on this order', 'Use code: ', 'Apply', 'View all coupons'],
    does: actions.onApply,
  },
  {
    name: 'names the coupon in force',
    cart: { bestCoupon: best, appliedCoupon: applied },
    says: ['MUGS10 applied', "You've saved ₹1,250 on this order", 'Remove', undefined],
    does: actions.onRemove,
  },
  {
    name: 'offers the best one in place of one that was refused',
    cart: { bestCoupon: best, appliedCoupon: { code: 'OLD', applied: false } },
    says: ['Save ₹150.50 off on this order', 'Use code: ', 'Apply', 'View all coupons'],
    does: actions.onApply,
  },
];

it.each(cases)('$name', ({ cart, says, does }) => {
  const data = getCouponCardData({ ...actions, ...cart, isSignedIn: true });
  expect([data.headerTitle, data.headerDescription, data.headerCtaText, data.footerText]).toEqual(says);
  expect(data.onClickHeaderCta).toBe(does);
});

it('leads only signed-in shoppers to all coupons', () => {
  expect(getCouponCardData({ ...actions, bestCoupon: best, isSignedIn: false }).footerText).toBeUndefined();
});
