import { getDeliveryEtaApiParams } from '@storefront/features/cart/data/getDeliveryEtaApiParams';
import { useCallback } from 'react';
import type { Order } from './Order';
import { useDeliveryETAContextStatus } from './useDeliveryETAContextStatus';
import { useDeliveryEta } from './useDeliveryEta';

/** The delivery time to an order's own address; doesn't change the selected address. */
export function useOrderBasedDeliveryETA(storeId?: string) {
  const { fetchDeliveryEta, deliveryInfo, isLoading } = useDeliveryEta();
  const { selectedAddress } = useDeliveryETAContextStatus(storeId);
  const { lat, deliveryEta } = selectedAddress;

  const fetchOrderETA = useCallback(
    ({ dropAddress, pickupAddress, storeDetails }: Order) => {
      // The selected address already has an estimate.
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
