import { useApolloClient } from '@apollo/client/react';
import { ApolloContext, dinerVariable } from '@fervola/graphql/ApolloContext';
import { CartPaymentLinkDocument } from '@fervola/graphql/generated/cartPaymentLink';
import { CreateOrderDocument } from '@fervola/graphql/generated/createOrder';
import { localizedString } from '@fervola/graphql/localization';
import { noteSuccess } from '@fervola/graphql/recentPayment';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { ORDER_TYPE } from '@fervola/shell/constants';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { forceRefreshBrenzoHome, openPaymentWebView } from '@fervola/shell/host/hostBridge';
import { removeScreen } from '@fervola/shell/navigation';
import { showToast } from '@fervola/shell/toast';
import { getPaymentWebviewHeaders } from '@fervola/shell/utilities/getPaymentWebviewHeaders';
import { useScreen } from '@platform/useIsInFront';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { bookOnce, type Order } from './bookOnce';
import {
  amountDue,
  type Cart,
  CartStatusCode,
  isSoldOut,
  looksLike,
  readLatestPricing,
  type Verdict,
} from './Cart';
import type { CartOptions, CartPricing } from './useCartPricing';
import { awaitPayment, showPaid } from './usePaymentResultEvents';

/** The state of a step towards payment, running or ended. */
export type ValidationResult = Verdict & { step: 'cart' | 'link' | 'order'; isRunning?: boolean };

/** `all`, as an answer with errors still tells what the server has done. */
const PAYING = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

const roundedRupees = (amount?: number | null) => Math.round(amount ?? 0) || 0;

/** Why a cart isn't ordered that is no longer what the diner has seen. */
function refusalOf(cart: Cart): Order {
  if (isSoldOut(cart)) return { ...cart, data: undefined };
  return { statusCode: CartStatusCode.FAILURE, statusMessage: localizedString('PAYMENT.CART.has_changed') };
}

/** Two carts that are ordered at once would each take the server's latest place from the other. */
let lastOrder: Promise<unknown> = Promise.resolve();

/**
 * Pays a cart once. Nothing is paid while a new price is on its way, so that the diner pays the price on the
 * screen.
 */
export function useCartPayment(pricing: CartPricing, options: CartOptions) {
  const { cart, restaurant, settledPrice, change, renew } = pricing;
  const { cartType, billedAmount, dealCategory, restaurantId } = options;
  const client = useApolloClient();
  const { isLoggedIn, logIn } = useContext(ApolloContext);
  const navigation = useNavigation();
  const { isInFront, follow } = useScreen();
  const { key } = useRoute();
  const [isPaying, setIsPaying] = useState(false);
  const [validationResult, setValidationResult] = useState<ValidationResult>();
  const running = useRef<ValidationResult['step']>(undefined);
  /**
   * The pricing whose order got no answer. The server answers a second order of that same cart with the first
   * one, while a new cart would be paid for again.
   */
  const unanswered = useRef<number>(undefined);
  /** Opens the page of the order that the cart has become. */
  const outcome = useRef<() => void>(undefined);

  /** Shows how a step ended. Analytics hear it here, as an ordered cart is gone before it is drawn again. */
  function report(result: ValidationResult) {
    setValidationResult(result);
    if (cart?.kind !== 'deal') return;
    const details = { screen: getDealCategoryScreenName(dealCategory), context: restaurantId };
    if (result.statusCode === CartStatusCode.SUCCESS) logImpression(EVENTS.DEAL_CONFIRMED_VIEW, details);
    else if (isSoldOut(result)) logImpression(EVENTS.DEAL_SOLD_EDIT_VIEW, details);
  }

  const reportCart = useEffectEvent(report);
  const isFirst = useRef(true);
  useEffect(() => {
    if (cart?.kind !== 'deal') return;
    // The first answer may say that the deal is sold out, as may a later one, after a coupon.
    if (isFirst.current || cart.statusCode !== CartStatusCode.SUCCESS) {
      reportCart({ step: 'cart', ...cart });
    }
    isFirst.current = false;
  }, [cart]);

  /**
   * Runs a step that must not run twice, and reports its failure. If the price has changed, the diner has to
   * press again.
   */
  async function payOnce<Answer extends Verdict>(
    step: 'link' | 'order',
    ask: () => Promise<Answer | null | undefined>,
  ) {
    const price = settledPrice();
    if (!price || running.current) return undefined;
    const diner = dinerVariable();
    running.current = step;
    setIsPaying(true);
    setValidationResult({ step, isRunning: true });
    const answer = await ask().catch(() => undefined);
    running.current = undefined;
    setIsPaying(false);
    const isOutdated = diner !== dinerVariable() || (step === 'link' && price !== settledPrice());
    if (answer && !isOutdated) report({ ...answer, step });
    else setValidationResult(undefined);
    if (isOutdated) return undefined;
    if (!answer && !isLoggedIn() && isInFront()) {
      // Guests can't pay. Once logged in they have a price of their own, and so press again.
      logIn();
    } else if (!answer) showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
    return answer;
  }

  /** Opens the host's payment page; the host's events tell the result. */
  async function checkForPaymentLink() {
    if (!cart || showOutcome()) return;
    const { amount, cartId, couponCode } = amountDue(cart);
    const variables = {
      cartAmount: roundedRupees(amount),
      cartAmountWithoutDiscount: roundedRupees(billedAmount),
      storeId: cartId ?? '',
      couponCode: couponCode ?? '',
      cartType,
    };
    const answer = await payOnce('link', async () => {
      const { data } = await client.query({ query: CartPaymentLinkDocument, ...PAYING, variables });
      return data?.cartPaymentLink;
    });
    if (!answer || !isInFront()) return;
    const { data: cartKey, statusCode, statusMessage } = answer;
    if (cartKey && (cartType !== ORDER_TYPE.DEAL_TICKET_PURCHASE || statusCode === CartStatusCode.SUCCESS)) {
      // When the server leaves it out, it means no: a diner who has paid must never find the cart unpaid.
      const allowWebviewPaymentScreen = !!cart.allowWebviewPaymentScreen;
      awaitPayment(paid => {
        noteSuccess(paid.orderId);
        outcome.current = () => showPaid(paid, { cartType, dealCategory, allowWebviewPaymentScreen });
        // Nothing leads back to a cart that a link has closed.
        const isClosed = !navigation.getState()?.routes.some(route => route.key === key);
        if (isClosed || isInFront()) showOutcome();
        else tell(localizedString('PAYMENT.PAYMENT-SUCCESS.PAID_SUCCESSFULL'));
      });
      openPaymentWebView(getPaymentWebviewHeaders(allowWebviewPaymentScreen, cartKey));
      return;
    }
    if (hasPopup(answer)) return;
    const reason = statusCode !== CartStatusCode.SUCCESS && statusMessage;
    showToast(reason || localizedString('ERROR.DEFAULT_ERROR_TITLE'));
    // The server forgets a cart after a long time: the next press pays for a new one, at its price.
    change({});
  }

  /** Places an order that costs nothing. */
  async function createOrderForReservation() {
    if (!cart || showOutcome()) return;
    const source =
      cart.kind === 'deal' ? AppRoutes.DealSelection.DealCart : AppRoutes.PaymentScreens.PaymentCart;
    const diner = dinerVariable();
    const order = async (): Promise<Order | null | undefined> => {
      if (unanswered.current !== readLatestPricing()) {
        // The server orders the diner's latest cart, which may be another one by now.
        const renewed = await renew();
        if (!renewed || diner !== dinerVariable()) return undefined;
        if (!looksLike(renewed, cart)) return refusalOf(renewed);
      }
      unanswered.current = readLatestPricing();
      const { data } = await client.query({
        query: CreateOrderDocument,
        ...PAYING,
        variables: { source, cartType },
      });
      if (data?.createOrder) unanswered.current = undefined;
      return data?.createOrder;
    };
    const orderInTurn = () => {
      const turn = lastOrder.then(order);
      lastOrder = turn.catch(() => {});
      return turn;
    };
    const answer = await payOnce('order', () =>
      cart.kind === 'deal' ? bookOnce(client, options, orderInTurn) : orderInTurn(),
    );
    if (!answer) return;
    forceRefreshBrenzoHome();
    const { navigationUrl } = (answer.data ?? {}) as { navigationUrl?: string };
    const showOrder = () => handleNavigation(navigationUrl);
    const isOrdered = answer.statusCode === CartStatusCode.SUCCESS;
    // A booking's own page says that it is confirmed.
    const isToldInFront = hasPopup(answer) || (isOrdered && cart.kind === 'deal');
    if (!isToldInFront || !isInFront()) tell(answer.statusMessage);
    if (isOrdered) {
      noteSuccess(getScreenNameAndProps(navigationUrl)?.extraProps.orderId);
      outcome.current = showOrder;
      if (isInFront()) showOutcome();
    } else if (isInFront()) showOrder();
  }

  const hasPopup = (answer: Verdict) => cart?.kind === 'deal' && isSoldOut(answer);

  /** With the restaurant's name for a diner who is on another screen by now, perhaps in another cart. */
  function tell(message?: string | null) {
    const name = !isInFront() && restaurant?.restaurant_name;
    if (message) showToast(name ? `${name}: ${message}` : message);
  }

  /** Replaces the cart by its order; false while there is none. */
  function showOutcome() {
    if (!outcome.current) return false;
    outcome.current();
    if (!isInFront()) removeScreen(key);
    return true;
  }

  // A diner who was on another screen when the order came sees it on the way back.
  const comeBack = useEffectEvent(showOutcome);
  useEffect(() => follow(() => isInFront() && comeBack()), [follow, isInFront]);

  return {
    isPaying,
    validationResult,
    dismissValidationResult: () => setValidationResult(undefined),
    checkForPaymentLink,
    createOrderForReservation,
    /** Changes the cart. While it is being ordered nothing changes; after that, the order is shown instead. */
    whileOpen:
      <Given extends unknown[]>(step: (...given: Given) => void) =>
      (...given: Given) => {
        if (running.current !== 'order' && !showOutcome()) step(...given);
      },
  };
}
