import { displayAddressNameAndIcon } from '@storefront/features/address/data/displayAddressNameAndIcon';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { dropAddressIdOf } from '@storefront/features/cart/data/deliveryOf';
import { useCartViewData, useSelectedCartLocation } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import type { Order } from '@storefront/features/orders/data/Order';
import { usePaymentOrder } from './usePaymentOrder';
import { usePaymentStore, usePaymentStoreId } from './usePaymentStore';

type AddressLine = { label: string; address: string };
type DropLine = AddressLine & { name?: string; phoneNumber?: string; email?: string };

export const GUEST_LABEL = 'Guest';

const lineOf = (address?: Partial<SavedAddress>): AddressLine => ({
  label: displayAddressNameAndIcon(address as SavedAddress | undefined).addressTag,
  address: address?.formattedAddress ?? '',
});

function dropOfOrder({ orderType = 'PHYSICAL', dropAddress, guestOrder, userDetails }: Order) {
  if (orderType === 'PHYSICAL') return lineOf(dropAddress);
  const { mobile: phoneNumber, email } = userDetails ?? {};
  return guestOrder ? { label: GUEST_LABEL, address: '', phoneNumber, email } : null;
}

/** Where the order goes that is being paid, or that the cart will become. */
export function usePaymentAddress(): [pickup: AddressLine, drop: DropLine] | null {
  const { storeId = '', name: label = '' } = usePaymentStore() ?? {};
  const order = usePaymentOrder();
  const cart = useCartViewData(storeId);
  const guest = useLocalCart(storeId, ({ guestDetails }) => guestDetails);
  const pickup = { label, address: order?.pickupAddress?.formattedAddress ?? '' };
  if (order) {
    const drop = dropOfOrder(order);
    return drop && [pickup, drop];
  }
  const addressId = dropAddressIdOf(cart);
  if (addressId) return [pickup, lineOf(cart?.addresses.find(({ id }) => String(id) === addressId))];
  if (!guest) return null;
  const { fullName: name = '', phoneNumber = '', emailAddress: email = '', address = '' } = guest;
  return [pickup, { label: GUEST_LABEL, address, name, phoneNumber, email }];
}

/** Empty when the cart goes to none of the shopper's saved addresses. */
export function usePaymentDropAddressId(): string | number | undefined {
  const order = usePaymentOrder();
  const cart = useCartViewData(usePaymentStoreId() ?? '');
  return order ? order.dropAddress?.id : (dropAddressIdOf(cart) ?? '');
}

export function usePaymentDropAddressLocation(): { lat?: string | number; lng?: string | number } | null {
  const storeId = usePaymentStoreId() ?? '';
  const order = usePaymentOrder();
  const location = useSelectedCartLocation(storeId);
  const guest = useLocalCart(storeId, ({ guestDetails }) => guestDetails);
  if (order?.guestOrder) return order.dropAddress ?? null;
  // A guest's address may not have reached the server yet.
  return location ?? (guest?.address ? guest : null);
}
