import { getCouponSectionsData } from './getCouponSectionsData';

it('keeps the order of the answer, and leaves out what is empty, unknown or broken', () => {
  const sections = getCouponSectionsData({
    ineligibleCoupons: [{ coupon: { code: 'LATER' } }],
    eligibleCoupons: [],
    secretCoupons: [{ coupon: { code: 'HUSH' } }],
    bestCoupons: [{}, { coupon: { code: 'NOW', active: true } }],
  });
  expect(sections).toEqual([
    { title: 'More offers', data: [{ items: [{ code: 'LATER', isEligible: false }] }] },
    { title: 'Best coupon', data: [{ items: [{ code: 'NOW', active: true, isEligible: true }] }] },
  ]);
});
