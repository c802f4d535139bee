import { displayAddressNameAndIcon } from '@storefront/features/address/data/displayAddressNameAndIcon';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { useSelectedCartAddress, useSelectedCartLocation } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useState } from 'react';
import { usePaymentOrder } from './usePaymentOrder';
import { usePaymentStore, usePaymentStoreId } from './usePaymentStore';

type AddressLine = { label: string; address: string };
type DropLine = AddressLine & { name?: string; phoneNumber?: string; email?: string };

export const GUEST_LABEL = 'Guest';

/** The value when the screen opened, as the cart is emptied during the payment. */
function useFirst<Value>(value: Value): Value {
  const [first] = useState(() => value);
  return first;
}

/** The order's pickup and delivery addresses. */
export function usePaymentAddress(): [pickup: AddressLine, drop: DropLine] | null {
  const { storeId = '', name: storeName = '' } = usePaymentStore() ?? {};
  const order = usePaymentOrder();
  const selected = useFirst(useSelectedCartAddress(storeId));
  const { guestDetails: guest } = useFirst(useLocalCart(storeId));
  if (!storeId) return null;

  const lineOf = (address?: Partial<SavedAddress>): AddressLine => ({
    label: displayAddressNameAndIcon(address as SavedAddress | undefined).addressTag,
    address: address?.formattedAddress ?? '',
  });
  if (order && (order.orderType ?? 'PHYSICAL') === 'PHYSICAL') {
    return [
      { label: storeName, address: order.pickupAddress?.formattedAddress ?? '' },
      lineOf(order.dropAddress),
    ];
  }
  const pickup = { label: storeName, address: '' };
  if (selected) return [pickup, lineOf(selected)];
  if (!guest) return null;
  const { fullName: name = '', phoneNumber = '', emailAddress: email = '', address = '' } = guest;
  return [pickup, { label: GUEST_LABEL, address, name, phoneNumber, email }];
}

/** Empty when the cart has none of the shopper's saved addresses. */
export function usePaymentDropAddressId(): string | number | undefined {
  const order = usePaymentOrder();
  const selected = useFirst(useSelectedCartAddress(usePaymentStoreId() ?? ''));
  return order ? order.dropAddress?.id : (selected?.id ?? '');
}

export function usePaymentDropAddressLocation(): { lat?: string | number; lng?: string | number } | null {
  const storeId = usePaymentStoreId() ?? '';
  const order = usePaymentOrder();
  const location = useFirst(useSelectedCartLocation(storeId));
  const { guestDetails: guest } = useFirst(useLocalCart(storeId));
  if (order?.guestOrder) return order.dropAddress ?? null;
  // A guest's address may not have reached the server yet.
  return location ?? (guest?.address ? guest : null);
}
