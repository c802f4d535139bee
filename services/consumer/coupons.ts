import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { CouponSeed, ShopSeed } from '../seeds/shopSeed.ts';
import type { Services } from '../worlds.ts';
import { cartOf } from './carts.ts';
import { shopWithId } from './catalogue.ts';
import { signedInOnly } from './shoppers.ts';
import { couponsOf } from './storeRecord.ts';

/** The discount on an amount, to the paisa. */
const discountOf = ({ percent = 0, upTo = Number.POSITIVE_INFINITY }: CouponSeed, sum: number) =>
  Math.min(Math.round(sum * percent) / 100, upTo);

const isOpenTo = ({ above = 0 }: CouponSeed, sum: number) => sum >= above;

/** The coupon on a cart, with the reason if it doesn't apply. */
export function couponOnCart(shop: ShopSeed, code: string | undefined, sum: number) {
  if (!code) return undefined;
  const coupon = shop.coupons?.find(one => one.code === code.trim());
  const refused = { code, applied: false, discountAmount: 0 };
  if (!coupon) return { ...refused, message: 'There is no such coupon' };
  const { above = 0, forYou: segmentedOffer, freeDelivery } = coupon;
  if (!isOpenTo(coupon, sum)) {
    const missing = Math.round((above - sum) * 100) / 100;
    return { ...refused, message: `Add items worth ₹${missing} more to use this coupon`, segmentedOffer };
  }
  return { code, applied: true, discountAmount: discountOf(coupon, sum), segmentedOffer, freeDelivery };
}

/** All coupons of a shop for an amount: the best one, other valid ones, and the rest. */
function groupsOf(shop: ShopSeed, sum: number) {
  const records = couponsOf(shop);
  const offers = (shop.coupons ?? []).map((seed, at) => {
    const active = isOpenTo(seed, sum);
    return { coupon: { ...records[at], active }, discountAmount: discountOf(seed, sum), active };
  });
  const [best, ...eligible] = offers
    .filter(({ active }) => active)
    .sort((one, other) => other.discountAmount - one.discountAmount);
  const shown = (group: typeof offers) =>
    group.map(({ coupon, discountAmount }) => ({ coupon, discountAmount }));
  return {
    bestCoupons: shown(best ? [best] : []),
    eligibleCoupons: shown(eligible),
    ineligibleCoupons: shown(offers.filter(({ active }) => !active)),
  };
}

/** The coupons in the cart's own answer. */
export const offersFor = (shop: ShopSeed, sum: number) => ({
  couponsAvailable: Boolean(shop.coupons?.length),
  bestCoupon: groupsOf(shop, sum).bestCoupons.find(({ discountAmount }) => discountAmount > 0),
});

export const coupons = new Hono<Services>();

coupons.get('/:storeId/cart/coupons', signedInOnly, c => {
  const shop = shopWithId(c.req.param('storeId'));
  if (!shop) return refuse(c, 404, 'There is no such store');
  const { itemTotal = 0, itemDiscount = 0 } = cartOf(c, shop.id).cartViewData?.bill ?? {};
  return answer(c, groupsOf(shop, itemTotal - itemDiscount));
});
