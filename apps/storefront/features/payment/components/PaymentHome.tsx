import { useErrorHandler } from '@platform/useErrorHandler';
import { useIsInFront } from '@platform/useIsInFront';
import { useIsShown } from '@platform/useIsShown';
import { webPage } from '@platform/webPage';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Stack } from '@storefront/design/layout/Stack';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getCancellationPolicies } from '@storefront/features/cart/data/getCancellationPolicies';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { CancellationPolicy } from '@storefront/features/cart/screen/CancellationPolicy';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import { HeaderLeft } from '@storefront/features/checkout/HeaderLeft';
import { canBePaid } from '@storefront/features/orders/data/isAwaitingPayment';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { PaymentRoutes } from '@storefront/navigation/routes';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { useIsomorphicEffect } from '@storefront/ui-kit/hooks/useIsomorphicEffect';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { usePaymentDispatch, usePaymentRun, usePaymentSelector } from '../data/PaymentContext';
import { usePaymentLayoutUpdates } from '../data/PaymentLayoutContext';
import { getInitialPaymentState } from '../data/PaymentState';
import { usePaymentDropAddressId, usePaymentDropAddressLocation } from '../data/usePaymentAddress';
import { usePaymentAmount } from '../data/usePaymentAmount';
import { usePaymentOrder } from '../data/usePaymentOrder';
import { usePaymentStoreId } from '../data/usePaymentStore';
import { fetchOrderToPay } from '../logic/fetchOrderToPay';
import { useFetchPaymentMethods } from '../logic/useFetchPaymentMethods';
import { useNavigateToCart } from '../logic/useNavigateToCart';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';
import { PaymentAddress } from './address/PaymentAddress';
import { PaymentMethodList } from './methods/PaymentMethodList';
import { PaymentHeader } from './PaymentHeader';
import { PaymentLayout } from './PaymentLayout';
import { PaymentMainContainer } from './PaymentMainContainer';
import { PaymentShimmer } from './PaymentShimmer';

type Props = NativeStackScreenProps<PaymentRoutes, 'PaymentHome'>;

/** The choice of a payment method, for a cart or for an order that wasn't paid. */
export function PaymentHome({ navigation, route }: Props) {
  const { orderId, orderKey } = route.params ?? {};
  const order = usePaymentOrder();
  useHeader(navigation);

  // A web page is loaded anew on the way back from the bank, so its address must name the order.
  useEffect(() => {
    if (webPage && order && !orderId) navigation.setParams({ orderId: order.id, orderKey: order.orderKey });
  }, [navigation, order, orderId]);

  if (orderId && order?.id !== orderId) {
    return <OrderToPay key={orderId} orderId={orderId} orderKey={orderKey} />;
  }
  return (
    <PaymentMainContainer canShowGuestCheckoutDeliveryFee shouldShowPaymentFooter>
      <HomeBody />
    </PaymentMainContainer>
  );
}

function useHeader(navigation: Props['navigation']) {
  const { value } = useTheme();
  const store = useStoreInfo(false);
  const isGuest = !useUserInfo();

  useIsomorphicEffect(() => {
    navigation.setOptions({
      title: '',
      headerBackVisible: false,
      headerStyle: { backgroundColor: value['color-background-primary'] },
      headerLeft: () => <PaymentHeader showTitle={!isGuest} />,
      headerTitle: isGuest && store ? () => <HeaderLeft storeInfo={store} hasFullStoreName /> : '',
    });
  }, [navigation, value, store, isGuest]);
}

/** Loads the order first, as it may have been paid since it was last seen. */
function OrderToPay({ orderId, orderKey }: { orderId: string; orderKey?: string }) {
  const dispatch = usePaymentDispatch();
  const openOrder = useNavigateToOrderWithReset();
  const isShown = useIsShown();
  const fail = useErrorHandler();

  const load = useEffectEvent(async () => {
    const order = await fetchOrderToPay({ id: orderId, orderKey });
    if (!isShown()) return;
    if (!canBePaid(order) || (await PaymentProgress.load())) return openOrder(orderId);
    // Resets the state of another payment, from which a link may have led here.
    const { paymentAmount, selectedPaymentMethod } = getInitialPaymentState();
    dispatch({ type: 'UPDATE_PAYMENT_AMOUNT', payload: paymentAmount });
    dispatch({ type: 'UPDATE_SELECTED_PAYMENT_METHOD', payload: selectedPaymentMethod });
    dispatch({ type: 'UPDATE_PAYMENT_ORDER', payload: { order } });
  });
  useEffect(() => void load().catch(fail), [fail]);

  return <PaymentShimmer />;
}

function HomeBody() {
  const order = usePaymentOrder();
  const storeId = usePaymentStoreId();
  const cart = useCartViewData(storeId ?? '');
  const addressId = usePaymentDropAddressId();
  const location = usePaymentDropAddressLocation();
  const amount = usePaymentAmount();
  const { updateLayout } = usePaymentLayoutUpdates();
  const fetchPaymentMethods = useFetchPaymentMethods();
  const navigateToCart = useNavigateToCart();
  const openOrder = useNavigateToOrderWithReset();
  const run = usePaymentRun();
  const isPaying = usePaymentSelector(({ paymentInProgress }) => paymentInProgress);
  const isShown = useIsShown();
  const navigation = useNavigation();

  const productType = (order ? order.orderType : cart?.cartType) ?? 'PHYSICAL';
  // An order knows its delivery address, even if that isn't one of the shopper's saved ones.
  const hasDrop = Boolean(order || addressId || location) || productType !== 'PHYSICAL';
  const canPay = hasDrop && Boolean(order || cart?.cartItems.length);

  const [isForOrder] = useState(Boolean(order));
  const fetchMethods = useEffectEvent(() => {
    // Once the cart has become an order, the method has been chosen.
    if (isForOrder || !order) fetchPaymentMethods({ addressId, orderId: order?.id, location });
  });
  const billTotal = (order ?? cart)?.bill?.billTotal;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the amount and the methods belong to what is paid
  useEffect(() => {
    if (canPay) fetchMethods();
  }, [canPay, order?.id, addressId, location?.lat, location?.lng, billTotal]);

  // The cart has been ordered or emptied elsewhere: its own page knows what has become of it.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && !canPay && !isPaying) navigateToCart();
  }, [isInFront, canPay, isPaying, navigateToCart]);

  // When the shopper returns to the app, the payment may be done already. A web page leaves for the bank, and
  // may return without an outcome: then the order's page shows it.
  const checkProgress = useCallback(
    async (isActive: boolean) => {
      if (!isActive || !navigation.isFocused()) return;
      const hasLeft = await PaymentProgress.load();
      const { order: seen } = run.read();
      const isOver = seen && !canBePaid(await fetchOrderToPay(seen).catch(() => seen));
      if (!(hasLeft || isOver) || !isShown() || !navigation.isFocused()) return;
      if (seen) openOrder(seen.id);
      else navigateToCart();
    },
    [navigation, navigateToCart, openOrder, run, isShown],
  );
  useAppStateListener(checkProgress);

  if (!canPay || !storeId) return null;
  if (!amount) return <PaymentShimmer />;
  return (
    <PaymentLayout
      left={
        <Stack
          nativeID="lhs-payment-container"
          spacing={{ default: 'space-x-large', md: 'space-xx-large', lg: 'space-xx-large' }}
          onLayout={({ nativeEvent: { layout } }) => {
            // Only browsers report the distance from the left edge.
            const { left, width } = layout as typeof layout & { left?: number };
            if (left && width) updateLayout({ left, width });
          }}
        >
          <PaymentAddress />
          <PaymentMethodList />
        </Stack>
      }
      right={<CancellationPolicy policy={getCancellationPolicies(productType)} />}
    />
  );
}
