import type { CartScreenQuery } from '@fervola/graphql/generated/cartScreen';
import type { DealCartScreenQuery } from '@fervola/graphql/generated/dealCartScreen';

/** A restaurant's bill. */
export type BillCart = { kind: 'bill' } & NonNullable<CartScreenQuery['cartScreen']>;
/** A deal, table or ticket that is about to be bought. */
export type DealCart = { kind: 'deal' } & NonNullable<DealCartScreenQuery['dealCartScreen']>;
export type Cart = BillCart | DealCart;

export const CartStatusCode = { SUCCESS: 0, FAILURE: 1, INVALID_COUPON: 120 } as const;

/** The amount that the host's payment page asks for. */
export function amountDue(cart: Cart) {
  if (cart.kind === 'deal') {
    const { payableAmount, cartId, coupon } = cart.paymentData ?? {};
    return { amount: Number(payableAmount), cartId, couponCode: coupon?.coupon };
  }
  const { bill, cartId, coupon } = cart.data ?? {};
  return { amount: bill?.fervolaPricingInfo?.billToPayRaw, cartId, couponCode: coupon?.coupon };
}

/** The amount that a coupon can apply to. */
export function amountForCoupon(cart: Cart) {
  const priced =
    cart.kind === 'deal'
      ? cart.cartWidget?.find(widget => widget?.__typename === 'DiscountWidget')?.data
      : cart.data?.bill;
  return priced?.fervolaPricingInfo?.billAmountToApplyCouponRaw ?? 0;
}
