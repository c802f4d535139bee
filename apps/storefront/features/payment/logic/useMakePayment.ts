import { useIsShown } from '@platform/useIsShown';
import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { CART_CHANGED } from '@storefront/features/checkout/data/createOrderOnce';
import { useCreateOrder } from '@storefront/features/checkout/data/useCreateOrder';
import { canBePaid } from '@storefront/features/orders/data/isAwaitingPayment';
import type { Order } from '@storefront/features/orders/data/Order';
import { OrderDetail } from '@storefront/features/orders/data/orders';
import { useStoreDeletedErrorSnackbarHandler } from '@storefront/features/store/data/StoreDeletedErrorSnackbarContext';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { ApiError } from '@storefront/shell/api/ApiError';
import { API_FAILURE_STORE_DELETED_CODE } from '@storefront/shell/api/statusCodes';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { fetchNow, readData, writeData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { noteSession } from '@storefront/shell/shopperSession';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { OUTCOME_TOAST } from '../copies';
import { cashfreeOrderPayApi, GatewayRefusal, type UpiLinks } from '../data/cashfreeOrderPayApi';
import { usePaymentDispatch, usePaymentRun, usePaymentSelector } from '../data/PaymentContext';
import { makePaymentApi } from '../data/paymentCalls';
import { usePaymentStoreId } from '../data/usePaymentStore';
import { fetchOrderToPay } from './fetchOrderToPay';
import { getCashfreeOrderPayBody, type PaymentRequest } from './getCashfreeOrderPayBody';
import { PaymentError } from './PaymentError';
import { getPaymentRedirectUrl } from './paymentRedirect';
import { startedPayment } from './startedPayments';

export type MakePaymentRequest = PaymentRequest & {
  order: Order | null;
  /** Ordered first where there is no order yet. */
  cart: CartViewData | null;
};

export type MakePaymentResult = {
  orderId: string;
  paymentMethod: string;
  transactionId: string;
  /** The gateway's id. */
  paymentId?: string;
  /** The address of a bank's page. */
  redirectUrl?: string;
  upiApps?: UpiLinks;
};

/** The order's current state, as a refused payment may mean that it is already paid. */
const asItStands = (order: Order) =>
  fetchNow(OrderDetail(order.id, order.orderKey)).catch(() => readData(OrderDetail(order.id)) ?? order);

async function stillToPay(seen: Order) {
  const order = await fetchOrderToPay(seen);
  if (!canBePaid(order)) throw new PaymentError(`Nothing to pay for order: ${order.id}`, order);
  return order;
}

/**
 * From here on the payment may succeed. Until the server can be asked, the order must not be offered for
 * payment again.
 */
const notePaymentBegun = (order: Order) =>
  writeData(OrderDetail(order.id), { ...order, status: 'TRANSACTION_IN_PROGRESS' });

/** Starts a payment at the gateway. Returns undefined when it has stopped by itself. */
export function useMakePayment() {
  const { navigate, isHere } = useScreenSteps();
  const [showToast] = useToast();
  const createOrder = useCreateOrder();
  const [, setStoreDeleted] = useStoreDeletedErrorSnackbarHandler();
  const dispatch = usePaymentDispatch();

  async function orderCart(cart: CartViewData): Promise<Order | undefined> {
    const created = await createOrder(cart);
    if (!created) return;
    if (created === CART_CHANGED) return void showToast(CART_CHANGED.message);
    const { checkoutStatus, orderDetails, message } = created;
    if (!orderDetails && checkoutStatus === 'STORE_INACTIVE') return void setStoreDeleted(true);
    if (!orderDetails && checkoutStatus === 'BILL_PRICE_INCREASED') {
      const isSeen = navigate('Home', { screen: 'Cart', params: { errorMessage: message } });
      if (!isSeen && message) showToast(message);
      return;
    }
    if (!orderDetails || checkoutStatus !== 'ORDER_CREATED') {
      throw new Error(`create order error: ${checkoutStatus}`);
    }

    // From here on every try pays this order, even after a visit to another screen.
    dispatch({ type: 'UPDATE_PAYMENT_ORDER', payload: { order: orderDetails } });
    return orderDetails;
  }

  async function openTransaction(
    order: Order,
    { savePaymentDetails = false, paymentDetails }: PaymentRequest,
  ) {
    try {
      return await makePaymentApi({
        orderId: order.id,
        savePaymentDetails,
        redirectUrl: getPaymentRedirectUrl(),
        paymentDetails,
      });
    } catch (failure) {
      const isStoreGone = failure instanceof ApiError && failure.errorCode === API_FAILURE_STORE_DELETED_CODE;
      if (isStoreGone) return void setStoreDeleted(true);
      const text = getErrorDescription(failure) || `Failed to create a transaction for order: ${order.id}`;
      throw new PaymentError(text, await asItStands(order));
    }
  }

  return async (request: MakePaymentRequest): Promise<MakePaymentResult | undefined> => {
    const { order: made, cart } = request;
    const order = made ? await stillToPay(made) : cart && (await orderCart(cart));
    // If the shopper has left the screen, the payment stops here: no payment app may open over another one.
    if (!order || !isHere()) return;
    const transaction = await openTransaction(order, request);
    if (!transaction || !isHere()) return;

    const { paymentMethod, transactionId } = transaction;
    notePaymentBegun(order);
    await startedPayment.save({ orderId: order.id, transactionId }).catch(Logger.recordError);
    try {
      const { cf_payment_id, data } = await cashfreeOrderPayApi(
        getCashfreeOrderPayBody(transaction, request),
      );
      if (!isHere()) return;
      return {
        orderId: order.id,
        paymentMethod,
        transactionId,
        paymentId: cf_payment_id === undefined ? undefined : String(cf_payment_id),
        redirectUrl: data?.url,
        upiApps: data?.payload,
      };
    } catch (failure) {
      const text =
        getErrorDescription(failure) || `Failed to create a cashfree transaction for order: ${order.id}`;
      const isRefused = failure instanceof GatewayRefusal || wasRefused(failure);
      throw new PaymentError(text, order, isRefused ? undefined : transactionId);
    }
  };
}

/** Runs one try to pay, with the order of an earlier try if there is one. */
export function usePaymentAttempt() {
  const makePayment = useMakePayment();
  const paymentInProgress = usePaymentSelector(state => state.paymentInProgress);
  const dispatch = usePaymentDispatch();
  const run = usePaymentRun();
  const isShown = useIsShown();
  const { isHere } = useScreenSteps();
  const [showToast] = useToast();
  const cart = useCartViewData(usePaymentStoreId() ?? '');

  async function attempt(request: PaymentRequest) {
    const hasSessionLasted = noteSession();
    const tellOfOrder = () => {
      const { order } = run.read();
      if (!order || !canBePaid(order) || isHere() || !hasSessionLasted()) return;
      showToast(OUTCOME_TOAST.UNPAID);
      // The shopper may be looking at the cart, which the order has emptied.
      cartSyncOf(order.storeDetails.id).settle(Date.now()).catch(Logger.recordError);
    };
    dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: true });
    try {
      const result = await makePayment({ ...request, order: run.read().order, cart });
      if (!result) tellOfOrder();
      return result;
    } catch (failure) {
      if (!isShown()) return tellOfOrder();
      if (failure instanceof PaymentError) {
        dispatch({ type: 'UPDATE_PAYMENT_ORDER', payload: { order: failure.order } });
      }
      throw failure;
    } finally {
      // Reset even when the screen is gone, as the loader covers all screens.
      dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: false });
    }
  }
  return [paymentInProgress, attempt] as const;
}
