import { getCouponPage, getStorefrontCouponCardWidth } from './couponCarousel';

it.each([
  [0, 1, 0],
  [1, 2, 1],
  [0, 3, 0],
  [1, 3, 1],
  [2, 3, 2],
  [3, 5, 1],
  [4, 5, 2],
])('coupon %i of %i lights dot %i', (index, count, dot) => {
  expect(getCouponPage(index, count)).toBe(dot);
});

it('fills the carousel with one coupon', () => {
  expect(getStorefrontCouponCardWidth(360, 16, 30)).toBe(266);
  expect(getStorefrontCouponCardWidth(632, 24, 30)).toBe(522);
});
