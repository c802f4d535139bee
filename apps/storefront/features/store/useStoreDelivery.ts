import { useIsInFront } from '@platform/useIsInFront';
import { selectedAddressOf } from '@storefront/features/address/data/selectedAddressOf';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { getDeliveryEtaApiParams } from '@storefront/features/cart/data/getDeliveryEtaApiParams';
import { useDeliveryETAContextStatus } from '@storefront/features/orders/data/useDeliveryETAContextStatus';
import { useDeliveryEta } from '@storefront/features/orders/data/useDeliveryEta';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { use, useEffect, useEffectEvent } from 'react';
import { useStoreInfo } from './data/StoreContext';
import { useStoreDeliveryInfoSnackbarHandler } from './data/StoreDeliveryInfoSnackbarContext';

/**
 * Keeps the store's answer for the selected address up to date, and lets the shopper choose another address
 * or pincode.
 */
export function useStoreDelivery() {
  const { storeId, address } = useStoreInfo();
  const { selectedAddress } = useDeliveryETAContextStatus();
  const selected = use(SelectedAddressInfoContext);
  const { fetchDeliveryEta, deliveryInfo, isLoading } = useDeliveryEta();
  const { setDeliveryInfo } = useStoreDeliveryInfoSnackbarHandler();
  const isInFront = useIsInFront();

  // The host sends a pincode as text, but an answer stores it as a number.
  const pincode = String(selectedAddress.postalCode ?? '');
  const isAnswered = deliveryInfo?.dropPincode === pincode && selectedAddress.storeId === storeId;
  const isWaiting = isLoading || (Boolean(pincode) && !isAnswered);

  const askForSelected = useEffectEvent(() =>
    fetchDeliveryEta(getDeliveryEtaApiParams({ storeId, selectedAddress, pickupAddress: address })),
  );
  // Only while this store is in front: the estimates of several open stores share one place, and would
  // replace each other without end.
  const isDue = Boolean(pincode) && !isAnswered && isInFront;
  const { lat, lng } = selectedAddress;
  // biome-ignore lint/correctness/useExhaustiveDependencies: an address that is chosen meanwhile waits for no answer
  useEffect(() => {
    if (isDue) askForSelected();
  }, [isDue, pincode, lat, lng]);

  useEffect(() => {
    if (deliveryInfo) setDeliveryInfo?.(deliveryInfo);
  }, [deliveryInfo, setDeliveryInfo]);

  const askFor = (dropPincode: string) =>
    fetchDeliveryEta(getDeliveryEtaApiParams({ storeId, pickupAddress: address, dropPincode }));

  const chooseAddress = (address: SavedAddress) =>
    selected?.updateSelectedAddressInfo(current => ({
      ...current,
      ...selectedAddressOf(address),
      // After a failure, choosing the same address again must count as a change.
      ...(deliveryInfo?.error && { storeId: undefined }),
    }));

  return { deliveryInfo, isWaiting, askFor, chooseAddress };
}
