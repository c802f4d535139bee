import { selectedAddressOf } from '@storefront/features/address/data/selectedAddressOf';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import {
  useCartStatus,
  useCartViewData,
  useSelectedCartAddress,
} from '@storefront/features/cart/data/useCartView';
import { useLocalCart, useUpdateCartAddress } from '@storefront/features/cart/data/useLocalCart';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { use, useEffect, useEffectEvent, useState } from 'react';

const NEW_ADDRESS_UNSERVICEABLE = 'Your new address is unserviceable';

/**
 * The cart's delivery address. The latest choice counts: in the cart, for the whole app, or on a screen that
 * adds or completes an address, which the server may list only later. `isHeld`: another flow is about to
 * choose.
 */
export function useDeliveryAddress(storeId: string, isHeld: boolean) {
  const selected = use(SelectedAddressInfoContext);
  const appId = selected?.selectedAddressInfo.addressId;
  const cartId = useSelectedCartAddress(storeId)?.id;
  const sentId = useLocalCart(storeId, cart => cart.addressId);
  const updateCartAddress = useUpdateCartAddress(storeId);
  const addresses = useCartViewData(storeId)?.addresses ?? [];
  const cartStatus = useCartStatus(storeId);
  const [showToast] = useToast();

  const [chosenId, setChosenId] = useState<SavedAddress['id'] | undefined>(appId ?? cartId);
  const [followed, setFollowed] = useState({ appId, cartId });
  if (!isHeld && (followed.appId !== appId || followed.cartId !== cartId)) {
    setFollowed({ appId, cartId });
    const latest = followed.appId !== appId ? appId : cartId;
    if (latest) setChosenId(latest);
  }

  const address =
    addresses.find(({ id }) => id !== ADDRESS_LAT_LNG_ID && String(id) === String(chosenId)) ?? null;

  const tellOthers = useEffectEvent(() => {
    if (!address) return;
    const addressId = String(address.id);
    if (addressId !== sentId) updateCartAddress(addressId);
    if (addressId !== appId)
      selected?.updateSelectedAddressInfo(info => ({ ...info, ...selectedAddressOf(address) }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever another one is chosen, or has come with the cart
  useEffect(() => tellOthers(), [address?.id]);

  const warn = useEffectEvent(() => {
    const isInReach = address && address.serviceabilityType !== 'UNSERVICEABLE';
    if (cartStatus === 'SELECTED_ADDRESS_UNSERVICEABLE' && !isInReach) showToast(NEW_ADDRESS_UNSERVICEABLE);
  });
  useEffect(() => {
    if (!isHeld && appId) warn();
  }, [appId, isHeld]);

  return {
    address,
    addressListLength: addresses.length,
    selectAddress: (next: SavedAddress | null) => setChosenId(next?.id),
  };
}
