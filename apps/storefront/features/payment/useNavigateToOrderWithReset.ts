import { useIsInFront } from '@platform/useIsInFront';
import { useNavigation } from '@react-navigation/native';
import { OrderDetail, OrderList } from '@storefront/features/orders/data/orders';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { invalidate, refresh } from '@storefront/shell/dataCache/dataCache';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Opens the order's page after a payment, with no way back into the payment. A shopper who is on another
 * screen stays there, and finds the order on the way back. Returns whether the order shows at once.
 */
export function useNavigateToOrderWithReset() {
  const navigation = useNavigation<StorefrontNavigation>();
  const { isHere } = useScreenSteps();
  const isInFront = useIsInFront();
  const owed = useRef<() => void>(undefined);
  useEffect(() => {
    if (isInFront) owed.current?.();
  }, [isInFront]);

  return useCallback(
    (orderId: string, paymentFailed?: boolean) => {
      // The cached order is from before the payment.
      invalidate(OrderDetail);
      refresh(OrderList);
      const params = { id: orderId, ...(paymentFailed !== undefined && { paymentFailed }) };
      const open = () => {
        const stack =
          findNavigator(navigation, StoreNavigatorId) ?? findNavigator(navigation, DorivNavigatorId);
        stack?.reset({ index: 0, routes: [{ key: `order-${orderId}`, name: 'Order', params }] });
      };
      const isAtOnce = isHere();
      if (isAtOnce) open();
      else owed.current = open;
      return isAtOnce;
    },
    [navigation, isHere],
  );
}
