import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import {
  type SelectedAddressInfo,
  SelectedAddressInfoContext,
} from '@storefront/shell/address/SelectedAddressInfoContext';
import { use } from 'react';

const NONE: SelectedAddressInfo = {};

/** What is known of the way to the selected address. The estimate is one store's; for any other there is none. */
export function useDeliveryETAContextStatus(storeId = useStoreInfo(false)?.storeId) {
  const selectedAddress = use(SelectedAddressInfoContext)?.selectedAddressInfo ?? NONE;
  const deliveryEta = selectedAddress.storeId === storeId ? selectedAddress.deliveryEta : null;
  const isUserPincodeAvailable = Boolean(selectedAddress.postalCode);
  return {
    isUserPincodeAvailable,
    isDeliveryETAHidden: isUserPincodeAvailable && !deliveryEta,
    isDeliveryETAAvailable: Boolean(deliveryEta),
    selectedAddress: { ...selectedAddress, deliveryEta },
  };
}
