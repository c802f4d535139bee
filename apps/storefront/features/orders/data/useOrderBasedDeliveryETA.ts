import { getDeliveryEtaApiParams } from '@storefront/features/cart/data/getDeliveryEtaApiParams';
import { useCallback } from 'react';
import type { Order } from './Order';
import { useDeliveryETAContextStatus } from './useDeliveryETAContextStatus';
import { useDeliveryEta } from './useDeliveryEta';

/** How long an order's own address takes; the shopper's selected address stays as it is. */
export function useOrderBasedDeliveryETA(storeId?: string) {
  const { fetchDeliveryEta, deliveryInfo, isLoading } = useDeliveryEta();
  const { selectedAddress } = useDeliveryETAContextStatus(storeId);
  const { lat, deliveryEta } = selectedAddress;

  const fetchOrderETA = useCallback(
    ({ dropAddress, pickupAddress, storeDetails }: Order) => {
      // For the selected address there is an estimate already.
      if (!dropAddress?.lat || (deliveryEta && dropAddress.lat === lat)) return;
      fetchDeliveryEta(
        getDeliveryEtaApiParams({
          storeId: storeDetails.id,
          selectedAddress: dropAddress,
          pickupAddress,
        }),
        false,
      );
    },
    [fetchDeliveryEta, lat, deliveryEta],
  );

  const { min, max, unit } = deliveryInfo?.deliveryEta ?? {};
  const deliveryETAinDays = min ? `${min} - ${max} ${unit}` : deliveryEta;
  return {
    fetchOrderETA,
    deliveryInfo,
    isLoading,
    deliveryETAinDays,
    isOrderDeliveryETAvailable: Boolean(deliveryETAinDays),
  };
}
