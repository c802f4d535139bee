import type { SavedAddress } from './UserAddresses';

/** The chosen address in the form that the whole app keeps, for `SelectedAddressInfoContext`. */
export const selectedAddressOf = ({ id, lat, lng, postalCode, displayName }: SavedAddress) => ({
  lat,
  lng,
  postalCode,
  addressId: String(id),
  addressLabel: displayName,
});
