import { useApolloClient } from '@apollo/client/react';
import { ApolloContext, dinerVariable } from '@fervola/graphql/ApolloContext';
import { CartPaymentLinkDocument } from '@fervola/graphql/generated/cartPaymentLink';
import { CreateOrderDocument } from '@fervola/graphql/generated/createOrder';
import { localizedString } from '@fervola/graphql/localization';
import { noteSuccess } from '@fervola/graphql/recentPayment';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { ORDER_TYPE } from '@fervola/shell/constants';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { forceRefreshBrenzoHome, openPaymentWebView } from '@fervola/shell/host/hostBridge';
import { removeScreen } from '@fervola/shell/navigation';
import { showToast } from '@fervola/shell/toast';
import { getPaymentWebviewHeaders } from '@fervola/shell/utilities/getPaymentWebviewHeaders';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { bookOnce } from './bookOnce';
import { amountDue, CartStatusCode } from './Cart';
import type { CartOptions, CartPricing } from './useCartPricing';

/** The state of a step towards payment, running or ended. */
export type ValidationResult = {
  step: 'cart' | 'link' | 'order';
  isRunning?: boolean;
  statusCode?: number | null;
  statusMessage?: string | null;
  statusHeading?: string | null;
  /** Codes that mean "sold out meanwhile". */
  errorCodes?: readonly (number | null)[] | null;
};

/** `all`, as an answer with errors still tells what the server has done. */
const PAYING = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

/** The cart for which the host last opened its payment page: no other cart may react to the result. */
let payer: object | undefined;

const roundedRupees = (amount?: number | null) => Math.round(amount ?? 0) || 0;

/**
 * Pays a cart once. Nothing is paid while a new price is on its way, so that the diner pays the price on the
 * screen.
 */
export function useCartPayment(pricing: CartPricing, options: CartOptions) {
  const { cart, restaurant, settledPrice, change } = pricing;
  const { cartType, billedAmount } = options;
  const client = useApolloClient();
  const { isLoggedIn, logIn } = useContext(ApolloContext);
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isPaying, setIsPaying] = useState(false);
  const [validationResult, setValidationResult] = useState<ValidationResult>();
  const running = useRef<ValidationResult['step']>(undefined);
  /** Opens the page of the order that the cart has become. */
  const outcome = useRef<() => void>(undefined);

  const [self] = useState({});

  const isFirst = useRef(true);
  useEffect(() => {
    if (cart?.kind !== 'deal') return;
    // The first answer may say that the deal is sold out, as may a later one, after a coupon.
    if (isFirst.current || cart.statusCode !== CartStatusCode.SUCCESS) {
      setValidationResult({ step: 'cart', ...cart });
    }
    isFirst.current = false;
  }, [cart]);

  /**
   * Runs a step that must not run twice, and reports its failure. If the price has changed, the diner has to
   * press again.
   */
  async function payOnce<Answer extends Omit<ValidationResult, 'step'>>(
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
    setValidationResult(answer && !isOutdated ? { ...answer, step } : undefined);
    if (isOutdated) return undefined;
    if (!answer && !isLoggedIn() && navigation.isFocused()) {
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
    if (!answer || !navigation.isFocused()) return;
    const { data: cartKey, statusCode, statusMessage, errorCodes } = answer;
    if (cartKey && (cartType !== ORDER_TYPE.DEAL_TICKET_PURCHASE || statusCode === CartStatusCode.SUCCESS)) {
      payer = self;
      openPaymentWebView(getPaymentWebviewHeaders(!!cart.allowWebviewPaymentScreen, cartKey));
      return;
    }
    // These codes have a popup in a deal's cart only.
    const hasPopup = cart.kind === 'deal' && errorCodes?.includes(statusCode);
    const reason = statusCode !== CartStatusCode.SUCCESS && statusMessage;
    if (hasPopup) return;
    showToast(reason || localizedString('ERROR.DEFAULT_ERROR_TITLE'));
    // The server forgets a cart after a long time: the next press pays for a new one, at its price.
    change({});
  }

  /** Places an order that costs nothing. */
  async function createOrderForReservation() {
    if (!cart || showOutcome()) return;
    const source =
      cart.kind === 'deal' ? AppRoutes.DealSelection.DealCart : AppRoutes.PaymentScreens.PaymentCart;
    const order = async () => {
      const { data } = await client.query({
        query: CreateOrderDocument,
        ...PAYING,
        variables: { source, cartType },
      });
      return data?.createOrder;
    };
    const answer = await payOnce('order', () =>
      cart.kind === 'deal' ? bookOnce(client, options, order) : order(),
    );
    if (!answer) return;
    forceRefreshBrenzoHome();
    const { navigationUrl } = (answer.data ?? {}) as { navigationUrl?: string };
    const showOrder = () => handleNavigation(navigationUrl);
    if (answer.statusCode === CartStatusCode.SUCCESS) {
      noteSuccess(getScreenNameAndProps(navigationUrl)?.extraProps.orderId);
      close(showOrder, answer.statusMessage);
    } else if (navigation.isFocused()) showOrder();
    else tellElsewhere(answer.statusMessage);
  }

  /**
   * Says it in a toast with the restaurant's name, as the diner may be on another screen by now, perhaps in
   * another cart.
   */
  function tellElsewhere(message?: string | null) {
    const name = restaurant?.restaurant_name;
    if (message) showToast(name ? `${name}: ${message}` : message);
  }

  /** Marks the cart as ordered: from then on it can be neither changed nor paid. */
  function close(show: () => void, message?: string | null) {
    outcome.current = show;
    if (navigation.isFocused()) showOutcome();
    else tellElsewhere(message);
  }

  /** Replaces the cart by its order; false while there is none. */
  function showOutcome() {
    if (!outcome.current) return false;
    outcome.current();
    if (!navigation.isFocused()) removeScreen(key);
    return true;
  }

  // A diner who was on another screen when the order came sees it on the way back.
  const comeBack = useEffectEvent(showOutcome);
  useEffect(() => navigation.addListener('focus', () => comeBack()), [navigation]);

  return {
    isPaying,
    validationResult,
    dismissValidationResult: () => setValidationResult(undefined),
    checkForPaymentLink,
    createOrderForReservation,
    isPayer: () => (payer ? payer === self : navigation.isFocused()),
    close,
    /**
     * Changes the cart and returns true. While it is being ordered nothing changes; after that, the order is
     * shown instead.
     */
    whileOpen:
      <Given extends unknown[]>(step: (...given: Given) => void) =>
      (...given: Given) => {
        if (running.current === 'order' || showOutcome()) return false;
        step(...given);
        return true;
      },
  };
}
