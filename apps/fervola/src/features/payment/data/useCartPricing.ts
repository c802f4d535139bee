import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { CartRestaurantDocument, type CartRestaurantQuery } from '@fervola/graphql/generated/cartRestaurant';
import { CartScreenDocument } from '@fervola/graphql/generated/cartScreen';
import { DealCartScreenDocument } from '@fervola/graphql/generated/dealCartScreen';
import { localizedString } from '@fervola/graphql/localization';
import { DealCategory, ORDER_TYPE } from '@fervola/shell/constants';
import { getPreviousRouteName } from '@fervola/shell/navigation';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Cart, CartStatusCode, isSoldOut, readLatestPricing, startPricing } from './Cart';
import type { TicketContext } from './useDiscount';

type CartRestaurant = NonNullable<CartRestaurantQuery['cartRestaurant']>['data'];

export type InvalidCoupon = { status: boolean; message: string; couponCode?: string };

export type CartOptions = {
  cartType?: string;
  restaurantId?: string;
  billedAmount?: number;
  /** The deal that is bought, if it is one. */
  tolqSlot?: object;
  dealCategory?: string;
  /** Encoded JSON when it comes from a link. */
  ticketCtx?: TicketContext | string | null;
  selectedItems?: unknown;
};

type CartChanges = {
  couponCode?: string | null;
  isCouponAPI?: boolean;
  subscriptionPlanId?: string | null;
  restaurantTip?: number;
};

export type CartPricing = ReturnType<typeof useCartPricing>;

const VALID: InvalidCoupon = { status: false, message: '' };
const NO_CACHE = 'no-cache';

const isDealCart = ({ cartType, dealCategory }: CartOptions) =>
  cartType === ORDER_TYPE.DEAL_TICKET_PURCHASE ||
  (cartType === ORDER_TYPE.DEAL_TICKET_PAYMENT && dealCategory === DealCategory.Prepaid);

const cartSource = () => `${getPreviousRouteName() || 'direct'}-payment-cart`;

function decodeContext(ticketCtx: CartOptions['ticketCtx']) {
  if (typeof ticketCtx !== 'string') return ticketCtx;
  try {
    return JSON.parse(decodeURIComponent(ticketCtx));
  } catch {
    return ticketCtx;
  }
}

/** When the server's pattern can't be read, every text passes. */
function matches(pattern: string | null | undefined, code: string) {
  try {
    return !!pattern && new RegExp(pattern).test(code);
  } catch {
    return false;
  }
}

/**
 * A cart's price. Each coupon, plan and tip is sent to the server, and the answer to the last request counts.
 */
export function useCartPricing(options: CartOptions) {
  const { cartType, restaurantId = '' } = options;
  const client = useApolloClient();
  const [restaurant, setRestaurant] = useState<CartRestaurant>();
  const [cart, setCart] = useState<Cart>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isPricing, setIsPricing] = useState(false);
  const [invalidCoupon, setInvalidCoupon] = useState(VALID);

  const latest = useRef(0);
  const answered = useRef(0);
  /** The coupon, plan and tip of the cart on the page. */
  const shown = useRef<CartChanges>({ restaurantTip: 0, subscriptionPlanId: null });
  /** Those of the last request, on which the next one builds. */
  const sent = useRef(shown.current);
  useEffect(
    () => () => {
      latest.current = 0;
    },
    [],
  );

  async function askForCart(variables: CartChanges): Promise<Cart | null | undefined> {
    const { billedAmount = 0, dealCategory } = options;
    const common = { restaurantId, cartType, dealCategory, source: cartSource() };
    const { couponCode, isCouponAPI } = variables;
    if (isDealCart(options)) {
      const { data } = await client.query({
        query: DealCartScreenDocument,
        fetchPolicy: NO_CACHE,
        variables: {
          ...common,
          couponCode,
          isCouponAPI,
          billedAmount: Number.isNaN(billedAmount) ? null : billedAmount,
          tolqSlot: options.tolqSlot ?? {},
          selectedItems: options.selectedItems,
        },
      });
      return data?.dealCartScreen && { kind: 'deal', ...data.dealCartScreen };
    }
    const ticketCtx = decodeContext(options.ticketCtx);
    const { data } = await client.query({
      query: CartScreenDocument,
      fetchPolicy: NO_CACHE,
      variables: { ...common, ...variables, billedAmount, ticketCtx },
    });
    return data?.cartScreen && { kind: 'bill', tip: variables.restaurantTip, ...data.cartScreen };
  }

  async function askForRestaurant() {
    const { data } = await client.query({
      query: CartRestaurantDocument,
      fetchPolicy: NO_CACHE,
      variables: { restaurantId },
    });
    return data?.cartRestaurant?.data;
  }

  /**
   * Sends `changes` on top of those sent before, and shows and returns the answer unless another request
   * followed.
   */
  async function change(changes: CartChanges): Promise<Cart | undefined> {
    const run = startPricing();
    latest.current = run;
    const variables = { ...sent.current, isCouponAPI: false, ...changes };
    sent.current = variables;
    setIsPricing(true);
    try {
      const [priced, about] = await Promise.all([askForCart(variables), restaurant ?? askForRestaurant()]);
      if (run !== latest.current) return undefined;
      if (!priced) throw new Error('No cart');
      const { couponCode } = variables;
      if (couponCode && priced.statusCode === CartStatusCode.INVALID_COUPON) {
        setInvalidCoupon({ status: true, message: priced.statusMessage ?? '', couponCode });
        const earlier = shown.current.couponCode;
        // The coupon that the refused one was to replace stays.
        return change({ couponCode: earlier === couponCode ? null : earlier });
      }
      shown.current = sent.current;
      setRestaurant(about);
      setCart(priced);
      setHasFailed(false);
      return priced;
    } catch {
      if (run !== latest.current) return undefined;
      // Another try begins with what the diner has seen.
      sent.current = shown.current;
      setHasFailed(true);
      return undefined;
    } finally {
      if (run === latest.current) {
        answered.current = run;
        setIsPricing(false);
      }
    }
  }

  const diner = useReactiveVar(dinerVariable);
  const open = useEffectEvent(() => change({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a guest who logs in gets a cart of their own.
  useEffect(() => {
    open();
  }, [diner]);

  function applyCoupon(couponCode: string) {
    if (matches(cart?.couponCodeRegex, couponCode)) {
      const message = `${couponCode} ${localizedString('PAYMENT.CART.COUPON_NOT_VALID')}`;
      setInvalidCoupon({ status: true, message, couponCode });
      return;
    }
    setInvalidCoupon(VALID);
    change({ couponCode, isCouponAPI: true });
  }

  /** Makes this cart the server's latest, which another phone may have changed, and returns it as it is by now. */
  async function renew() {
    let run: number;
    let renewed: Cart | null | undefined;
    do {
      run = startPricing();
      renewed = await askForCart({ ...shown.current, isCouponAPI: false });
    } while (run !== readLatestPricing());
    // A sold-out cart is told by the order that asked for it.
    if (renewed && !isSoldOut(renewed)) setCart(renewed);
    return renewed;
  }

  return {
    cart,
    restaurant,
    hasFailed,
    isPricing,
    invalidCoupon,
    /** Changes with each answer; 0 while a request is under way, or when the cart has gone. */
    settledPrice: () => (answered.current === latest.current ? latest.current : 0),
    change,
    renew,
    applyCoupon,
    forgetRefusal: () => setInvalidCoupon(VALID),
    /** The membership plan in the last request. */
    askedPlan: () => sent.current.subscriptionPlanId,
  };
}
