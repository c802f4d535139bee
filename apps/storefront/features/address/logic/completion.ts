import type { AddressCompletion } from '../data/addressStorage';
import type { SavedAddress } from '../data/UserAddresses';

/** The typed texts, unchanged; empty for fields that weren't shown. */
export type TypedFields = { pincode: string; city: string; state: string };

export const NOTHING_TYPED: TypedFields = { pincode: '', city: '', state: '' };

export const missingIn = ({ postalCode, city, state }: SavedAddress) => ({
  showPincode: !postalCode,
  showCity: !city,
  showState: !state,
});

/** The details to store for the address: the typed texts, otherwise its own. */
export const completionOfTyped = (
  { postalCode, city, state }: SavedAddress,
  typed: TypedFields,
): AddressCompletion => ({
  postalCode: typed.pincode ? Number(typed.pincode) : postalCode,
  city: typed.city || city,
  state: typed.state || state,
});
