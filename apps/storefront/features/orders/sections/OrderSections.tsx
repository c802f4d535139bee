import { Stack } from '@storefront/design/layout/Stack';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { isAwaitingPayment } from '../data/isAwaitingPayment';
import type { Order } from '../data/Order';
import { ORDER_EVENTS } from '../events';
import { GuestOrderStatusCard } from './GuestOrderStatusCard';
import { InitiateReturn } from './InitiateReturn';
import { OrderDetails } from './OrderDetails';
import { OrderItemsAndBill } from './OrderItemsAndBill';
import { OrderStatusCard } from './OrderStatusCard';
import { OrderStoreAddressCard } from './OrderStoreAddressCard';
import { RefundCard } from './RefundCard';
import { ReturnDetails } from './ReturnDetails';
import { SellerMsgNudge } from './SellerMsgNudge';
import { UserDetails } from './UserDetails';

type Props = {
  order: Order;
  itemsRef: Ref<ViewInstance>;
  scrollToItems: () => void;
  reload: () => void;
};

/** All sections of an order's page, the most important ones first. */
export function OrderSections({ order, itemsRef, scrollToItems, reload }: Props) {
  const { id, status, orderType = 'PHYSICAL', guestOrder, items, storeDetails, refundDetails } = order;
  const isStarSeller = useStarSeller(storeDetails.badges);
  const StatusCard = guestOrder ? GuestOrderStatusCard : OrderStatusCard;

  return (
    <Stack spacing={{ lg: 24, md: 24, default: 16 }}>
      {items.some(({ item }) => item.confirmationMessage) && (
        <SellerMsgNudge
          onPress={scrollToItems}
          storeName={storeDetails.name}
          storeLogo={storeDetails.settings.brandImageId}
        />
      )}
      {!guestOrder && orderType === 'PHYSICAL' && (
        <OrderStoreAddressCard
          slug={storeDetails.slug}
          storeName={storeDetails.name}
          storeId={storeDetails.id}
          storeBrandImageId={storeDetails.settings.brandImageId}
          pickupAddress={order.pickupAddress}
          dropAddress={order.dropAddress}
          isStoreEnabled={storeDetails.enabled !== false}
          isStarSeller={isStarSeller}
          chatAnalyticsEvent={() =>
            Analytics.clickEvent({ category: ORDER_EVENTS.CHAT, label: id, context: status })
          }
        />
      )}
      {order.returnDetails?.order && <ReturnDetails order={order} />}
      <StatusCard order={order} onRetryPaymentTimeout={reload} />
      {refundDetails && <RefundCard refundDetails={refundDetails} />}
      <OrderDetails order={order} listRef={itemsRef} />
      <OrderItemsAndBill
        items={items}
        bill={order.bill}
        // Without a payment there is no "paid via".
        paymentMethod={isAwaitingPayment(order) ? undefined : order.paymentMethod}
        appliedCoupon={order.metadata?.couponDetails?.code}
      />
      <UserDetails order={order} />
      {orderType === 'PHYSICAL' && <InitiateReturn order={order} refreshPage={reload} />}
    </Stack>
  );
}
