import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import {
  type SelectedAddressInfo,
  SelectedAddressInfoContext,
} from '@storefront/shell/address/SelectedAddressInfoContext';
import { use } from 'react';

const NONE: SelectedAddressInfo = {};

/**
 * The state of the delivery estimate for the selected address. The estimate belongs to one store; for others
 * there is none.
 */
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
