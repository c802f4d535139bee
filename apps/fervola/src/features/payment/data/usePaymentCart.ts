import { useApolloClient } from '@apollo/client/react';
import { CartPaymentLinkDocument } from '@fervola/graphql/generated/cartPaymentLink';
import { CartRestaurantDocument, type CartRestaurantQuery } from '@fervola/graphql/generated/cartRestaurant';
import { CartScreenDocument, type CartScreenQuery } from '@fervola/graphql/generated/cartScreen';
import { CreateOrderDocument } from '@fervola/graphql/generated/createOrder';
import { DealCartScreenDocument, type DealCartScreenQuery } from '@fervola/graphql/generated/dealCartScreen';
import { localizedString } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { DealCategory, ORDER_TYPE } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import {
  forceRefreshBrenzoHome,
  launchApplyCoupon,
  openPaymentWebView,
} from '@fervola/shell/host/hostBridge';
import { showToast } from '@fervola/shell/toast';
import { getPaymentWebviewHeaders } from '@fervola/shell/utilities/getPaymentWebviewHeaders';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TicketContext } from './useDiscount';
import { usePaymentResultEvents } from './usePaymentResultEvents';

export type BillCart = NonNullable<CartScreenQuery['cartScreen']>;
export type DealCartAnswer = NonNullable<DealCartScreenQuery['dealCartScreen']>;
type CartRestaurant = NonNullable<CartRestaurantQuery['cartRestaurant']>['data'];

export const CartStatusCode = { SUCCESS: 0, FAILURE: 1, INVALID_COUPON: 120 } as const;

/** How a step towards payment went, or which one runs. */
export type ValidationResult = {
  step: 'cart' | 'link' | 'order';
  isRunning?: boolean;
  statusCode?: number | null;
  statusMessage?: string | null;
  statusHeading?: string | null;
  /** Codes that mean "sold out meanwhile". */
  errorCodes?: readonly (number | null)[] | null;
};

export type InvalidCoupon = {
  status: boolean;
  message: string;
  couponCode?: string;
  isValidatedLocally?: boolean;
};

type Options = {
  cartType?: string;
  restaurantId?: string;
  billedAmount?: number;
  /** What is bought, where it is a deal. */
  tolqSlot?: object;
  dealCategory?: string;
  /** From a link it is encoded JSON. */
  ticketCtx?: TicketContext | string | null;
  selectedItems?: unknown;
};

type Changes = {
  couponCode?: string | null;
  isCouponAPI?: boolean;
  subscriptionPlanId?: string | null;
  restaurantTip?: number;
};

const { DEAL_TICKET_PURCHASE, DEAL_TICKET_PAYMENT } = ORDER_TYPE;
const VALID: InvalidCoupon = { status: false, message: '' };
const NO_CACHE = 'no-cache';
/** What the server did counts, whatever it says went wrong beside it. */
const PAYING = { fetchPolicy: NO_CACHE, errorPolicy: 'all' } as const;

const isDealCart = ({ cartType, dealCategory }: Options) =>
  cartType === DEAL_TICKET_PURCHASE ||
  (cartType === DEAL_TICKET_PAYMENT && dealCategory === DealCategory.Prepaid);

const cartSource = () => `${AppGlobals.previousScreen || 'direct'}-payment-cart`;

function decodeContext(ticketCtx: Options['ticketCtx']) {
  if (typeof ticketCtx !== 'string') return ticketCtx;
  try {
    return JSON.parse(decodeURIComponent(ticketCtx));
  } catch {
    return ticketCtx;
  }
}

/** A pattern of the server's that can't be read refuses nothing. */
function matches(pattern: string | null | undefined, code: string) {
  try {
    return !!pattern && new RegExp(pattern).test(code);
  } catch {
    return false;
  }
}

/**
 * A cart at the server: each coupon, plan and tip is a question for its new price. One question at a time counts, and
 * nothing is paid while one is open, so that what is paid is what was shown.
 */
export function usePaymentCart(options: Options) {
  const { cartType, restaurantId = '' } = options;
  const client = useApolloClient();
  const [restaurant, setRestaurant] = useState<CartRestaurant>();
  const [billCart, setBillCart] = useState<BillCart>();
  const [dealCart, setDealCart] = useState<DealCartAnswer>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefetching, setIsRefetching] = useState(false);
  const [isPaying, setIsPaying] = useState(false);
  const [invalidCoupon, setInvalidCoupon] = useState(VALID);
  const [validationResult, setValidationResult] = useState<ValidationResult>();
  const cart = billCart ?? dealCart;

  const latest = useRef(0);
  const isPricing = useRef(false);
  const running = useRef<ValidationResult['step']>(undefined);
  /** Where the order leads that was made of this cart. */
  const ordered = useRef<{ navigationUrl?: string }>(undefined);
  /** What the next question builds on. */
  const [sent] = useState<{ current: Changes }>(() => ({
    current: { restaurantTip: 0, subscriptionPlanId: null, isCouponAPI: false },
  }));
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );

  async function askForCart(variables: Changes) {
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
      return { deal: data?.dealCartScreen };
    }
    const ticketCtx = decodeContext(options.ticketCtx);
    const { data } = await client.query({
      query: CartScreenDocument,
      fetchPolicy: NO_CACHE,
      variables: { ...common, ...variables, billedAmount, ticketCtx },
    });
    return { bill: data?.cartScreen };
  }

  async function askForRestaurant() {
    const { data } = await client.query({
      query: CartRestaurantDocument,
      fetchPolicy: NO_CACHE,
      variables: { restaurantId },
    });
    return data?.cartRestaurant?.data;
  }

  /** Sends `changes` over what was sent before, and shows the answer unless another question followed. */
  async function refetchCart(changes: Changes) {
    latest.current += 1;
    const run = latest.current;
    // A refused coupon stays out until the diner chooses again.
    const refused = invalidCoupon.status && !changes.isCouponAPI && { couponCode: null };
    const variables = { ...sent.current, ...changes, ...refused };
    sent.current = variables;
    isPricing.current = true;
    setIsRefetching(true);
    try {
      const [answer, about] = await Promise.all([askForCart(variables), restaurant ?? askForRestaurant()]);
      if (run !== latest.current) return;
      const priced = answer.bill ?? answer.deal;
      if (!priced) throw new Error('No cart');
      setRestaurant(about);
      setBillCart(answer.bill ?? undefined);
      setDealCart(answer.deal ?? undefined);
      setHasFailed(false);
      if (answer.deal && !cart?.cartWidget) setValidationResult({ step: 'cart', ...answer.deal });
      if (changes.isCouponAPI && priced.statusCode === CartStatusCode.INVALID_COUPON) {
        setInvalidCoupon({ status: true, message: priced.statusMessage ?? '' });
      }
    } catch {
      if (run === latest.current) setHasFailed(true);
    } finally {
      if (run === latest.current) {
        isPricing.current = false;
        setIsRefetching(false);
      }
    }
  }

  const open = useEffectEvent(() => refetchCart({}));
  useEffect(() => {
    open();
  }, []);

  function applyCoupon(couponCode: string) {
    if (matches(cart?.couponCodeRegex, couponCode)) {
      const message = `${couponCode} ${localizedString('PAYMENT.CART.COUPON_NOT_VALID')}`;
      setInvalidCoupon({ status: true, message, couponCode, isValidatedLocally: true });
      return;
    }
    setInvalidCoupon(VALID);
    refetchCart({ couponCode, isCouponAPI: true });
  }

  const addBrenzoYelvoPlan = (planId?: string | null) =>
    refetchCart({ subscriptionPlanId: planId || null, isCouponAPI: false });

  /** What has become an order can't change any more. */
  const isOpen = () => running.current !== 'order' && !ordered.current;

  usePaymentResultEvents({
    cartType,
    dealCategory: options.dealCategory,
    // Left out by the server it means no: who has paid must never find the cart unpaid.
    allowWebviewPaymentScreen: cart && !!cart.allowWebviewPaymentScreen,
    onCoupon: couponCode => isOpen() && applyCoupon(couponCode),
    onPlan: planId => isOpen() && planId !== sent.current.subscriptionPlanId && addBrenzoYelvoPlan(planId),
  });

  /** Runs a step that must not run twice; says so when it fails. A price that has changed asks for another press. */
  async function payOnce<Answer extends Omit<ValidationResult, 'step'>>(
    step: 'link' | 'order',
    ask: () => Promise<Answer | null | undefined>,
  ) {
    if (isPricing.current || running.current) return undefined;
    running.current = step;
    const pricing = latest.current;
    setIsPaying(true);
    setValidationResult({ step, isRunning: true });
    const answer = await ask().catch(() => undefined);
    running.current = undefined;
    setIsPaying(false);
    // A coupon that the host told of late has changed the price meanwhile, or the diner has left the cart.
    const isOutdated = step === 'link' && pricing !== latest.current;
    setValidationResult(answer && !isOutdated ? { ...answer, step } : undefined);
    if (isOutdated) return undefined;
    if (!answer) showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
    return answer;
  }

  /** Opens the host's payment page; how it went there, the host's events say. */
  async function checkForPaymentLink(
    cartAmount: number,
    cartAmountWithoutDiscount: number,
    storeId: string,
    couponCode: string,
  ) {
    const variables = {
      cartAmount: Math.round(cartAmount) || 0,
      cartAmountWithoutDiscount: Math.round(cartAmountWithoutDiscount) || 0,
      storeId,
      couponCode,
      cartType,
    };
    const answer = await payOnce('link', async () => {
      const { data } = await client.query({
        query: CartPaymentLinkDocument,
        ...PAYING,
        variables,
      });
      return data?.cartPaymentLink;
    });
    if (!answer) return;
    const { data: cartKey, statusCode, statusMessage, errorCodes } = answer;
    if (cartKey && (cartType !== DEAL_TICKET_PURCHASE || statusCode === CartStatusCode.SUCCESS)) {
      openPaymentWebView(getPaymentWebviewHeaders(!!cart?.allowWebviewPaymentScreen, cartKey));
      return;
    }
    // Only a deal's cart has a popup for these codes.
    const hasPopup = isDealCart(options) && errorCodes?.includes(statusCode);
    const reason = statusCode !== CartStatusCode.SUCCESS && statusMessage;
    if (!hasPopup) showToast(reason || localizedString('ERROR.DEFAULT_ERROR_TITLE'));
  }

  /** For what costs nothing now. A cart becomes one order; pressed again, it leads there. */
  async function createOrderForReservation(source: string) {
    if (!ordered.current) {
      const answer = await payOnce('order', async () => {
        const { data } = await client.query({
          query: CreateOrderDocument,
          ...PAYING,
          variables: { source, cartType },
        });
        return data?.createOrder;
      });
      if (!answer) return;
      forceRefreshBrenzoHome();
      const order = (answer.data ?? {}) as { navigationUrl?: string };
      if (answer.statusCode !== CartStatusCode.SUCCESS) {
        handleNavigation(order.navigationUrl);
        return;
      }
      ordered.current = order;
    }
    handleNavigation(ordered.current.navigationUrl);
  }

  return {
    initialLoading: !cart && !hasFailed,
    apiError: hasFailed,
    refetchInProgress: isRefetching,
    isPaying,
    cartRestaurant: restaurant,
    billCart,
    dealCart,
    invalidCoupon,
    validationResult,
    dismissValidationResult: () => setValidationResult(undefined),
    checkForPaymentLink,
    createOrderForReservation,
    addBrenzoYelvoPlan,
    removeCoupon: () => refetchCart({ couponCode: null, isCouponAPI: false }),
    updateTippingAmountToCart: (restaurantTip: number) => refetchCart({ restaurantTip, isCouponAPI: false }),
    /** After a failure the cart begins anew: nothing stays in it that the diner can't see. */
    retry: () => {
      setInvalidCoupon(VALID);
      refetchCart({ couponCode: null, isCouponAPI: false, restaurantTip: 0 });
    },
    goToApplyCouponScreen(amount: number) {
      setInvalidCoupon(VALID);
      launchApplyCoupon(restaurantId, amount);
    },
  };
}
