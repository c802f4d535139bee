import type { CartScreenQuery } from '@fervola/graphql/generated/cartScreen';
import type { DealCartScreenQuery } from '@fervola/graphql/generated/dealCartScreen';

/** A restaurant's bill, with the tip that its price holds. */
export type BillCart = { kind: 'bill'; tip?: number } & NonNullable<CartScreenQuery['cartScreen']>;
/** A deal, table or ticket that is about to be bought. */
export type DealCart = { kind: 'deal' } & NonNullable<DealCartScreenQuery['dealCartScreen']>;
export type Cart = BillCart | DealCart;

export const CartStatusCode = { SUCCESS: 0, FAILURE: 1, INVALID_COUPON: 120 } as const;

let latestPricing = 0;

/**
 * Numbers the requests that price a cart. The server orders the diner's latest cart, whichever page it was
 * priced for.
 */
export function startPricing() {
  latestPricing += 1;
  return latestPricing;
}

export const readLatestPricing = () => latestPricing;

/** Whether the diner sees the same on both carts: each pricing has its own id and time. */
export function looksLike(cart: Cart, other: Cart) {
  const [one, two] = [cart, other].map(each =>
    JSON.stringify(each, (key, value) => (key === 'cartId' || key === 'timeStamp' ? undefined : value)),
  );
  return one === two;
}

/** What the server says of a cart, or of a step towards its payment. */
export type Verdict = {
  statusCode?: number | null;
  statusMessage?: string | null;
  statusHeading?: string | null;
  /** Codes that mean "sold out meanwhile". */
  errorCodes?: readonly (number | null)[] | null;
};

/** Whether somebody else has taken the last places meanwhile. */
export const isSoldOut = (result?: Verdict) =>
  result?.statusCode != null &&
  result.statusCode !== CartStatusCode.SUCCESS &&
  !!result.errorCodes?.includes(result.statusCode);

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
