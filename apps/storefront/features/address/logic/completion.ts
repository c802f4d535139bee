import type { AddressCompletion } from '../data/addressStorage';
import type { SavedAddress } from '../data/UserAddresses';

/** What the shopper typed, exactly so; empty where nothing was asked. */
export type TypedFields = { pincode: string; city: string; state: string };

export const NOTHING_TYPED: TypedFields = { pincode: '', city: '', state: '' };

export const missingIn = ({ postalCode, city, state }: SavedAddress) => ({
  showPincode: !postalCode,
  showCity: !city,
  showState: !state,
});

/** What is kept for the address: the typed texts, and its own where none was typed. */
export const completionOfTyped = (
  { postalCode, city, state }: SavedAddress,
  typed: TypedFields,
): AddressCompletion => ({
  postalCode: typed.pincode ? Number(typed.pincode) : postalCode,
  city: typed.city || city,
  state: typed.state || state,
});
