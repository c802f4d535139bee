import type { CartCoupon } from '../data/CartView';
import type { CouponGroups } from './FetchCoupons';

export type ListedCoupon = CartCoupon & { isEligible: boolean };

/** Each section is one grid, and so one entry of the list. */
type CouponSection = { title: string; data: [{ items: ListedCoupon[] }] };

export const CART_COUPONS_SECTION_DATA: Readonly<
  Record<string, { title: string; isEligible: boolean } | undefined>
> = {
  bestCoupons: { title: 'Best coupon', isEligible: true },
  eligibleCoupons: { title: 'Available coupons', isEligible: true },
  ineligibleCoupons: { title: 'More offers', isEligible: false },
};

/** The known groups that hold coupons, in the server's order. */
export function getCouponSectionsData(groups: CouponGroups = {}): CouponSection[] {
  return Object.entries(groups).flatMap(([key, offers]) => {
    const section = Object.hasOwn(CART_COUPONS_SECTION_DATA, key) && CART_COUPONS_SECTION_DATA[key];
    if (!section) return [];
    const { title, isEligible } = section;
    const items = (offers ?? []).flatMap(({ coupon }) => (coupon?.code ? [{ ...coupon, isEligible }] : []));
    return items.length ? [{ title, data: [{ items }] }] : [];
  });
}
