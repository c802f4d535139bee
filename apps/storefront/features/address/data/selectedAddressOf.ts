import type { SavedAddress } from './UserAddresses';

/** What the whole app keeps of the address that the shopper has chosen, for `SelectedAddressInfoContext`. */
export const selectedAddressOf = ({ id, lat, lng, postalCode, displayName }: SavedAddress) => ({
  lat,
  lng,
  postalCode,
  addressId: String(id),
  addressLabel: displayName,
});
