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

/** Keeps the store's answer for the selected address; another pincode or address may take its place. */
export function useStoreDelivery() {
  const { storeId, address } = useStoreInfo();
  const { selectedAddress } = useDeliveryETAContextStatus();
  const selected = use(SelectedAddressInfoContext);
  const { fetchDeliveryEta, deliveryInfo, isLoading } = useDeliveryEta();
  const { setDeliveryInfo } = useStoreDeliveryInfoSnackbarHandler();
  const isInFront = useIsInFront();

  // The host gives a pincode as a text, an answer writes it back as a number.
  const pincode = String(selectedAddress.postalCode ?? '');
  const isAnswered = deliveryInfo?.dropPincode === pincode && selectedAddress.storeId === storeId;
  const isWaiting = isLoading || (Boolean(pincode) && !isAnswered);

  const askForSelected = useEffectEvent(() =>
    fetchDeliveryEta(getDeliveryEtaApiParams({ storeId, selectedAddress, pickupAddress: address })),
  );
  // Below another store the page waits: their estimates share one place, and would drive each other out of it.
  const isDue = isWaiting && !isLoading && isInFront;
  useEffect(() => {
    if (isDue) askForSelected();
  }, [isDue]);

  useEffect(() => {
    if (deliveryInfo) setDeliveryInfo?.(deliveryInfo);
  }, [deliveryInfo, setDeliveryInfo]);

  const askFor = (dropPincode: string) =>
    fetchDeliveryEta(getDeliveryEtaApiParams({ storeId, pickupAddress: address, dropPincode }));

  const chooseAddress = (address: SavedAddress) =>
    selected?.updateSelectedAddressInfo(current => ({
      ...current,
      ...selectedAddressOf(address),
      // After a failure the same address is another try.
      ...(deliveryInfo?.error && { storeId: undefined }),
    }));

  return { deliveryInfo, isWaiting, askFor, chooseAddress };
}
