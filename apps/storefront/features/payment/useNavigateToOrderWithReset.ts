import { useNavigation } from '@react-navigation/native';
import { OrderDetail, OrderList } from '@storefront/features/orders/data/orders';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { invalidate, refresh } from '@storefront/shell/dataCache/dataCache';
import { useCallback } from 'react';

/** Leads from a payment to the order's page, with no way back into the payment. */
export function useNavigateToOrderWithReset() {
  const navigation = useNavigation<StorefrontNavigation>();

  return useCallback(
    (orderId: string, paymentFailed?: boolean) => {
      // What is held of the order is from before the payment.
      invalidate(OrderDetail);
      refresh(OrderList);
      const stack =
        findNavigator(navigation, StoreNavigatorId) ?? findNavigator(navigation, DorivNavigatorId);
      const params = { id: orderId, ...(paymentFailed !== undefined && { paymentFailed }) };
      stack?.reset({ index: 0, routes: [{ key: `order-${orderId}`, name: 'Order', params }] });
    },
    [navigation],
  );
}
