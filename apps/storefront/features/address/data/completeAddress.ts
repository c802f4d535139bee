import { type AddressCompletion, completionOf } from './addressStorage';
import type { SavedAddress } from './UserAddresses';

export const hasMandatoryFields = ({ city, state, postalCode }: SavedAddress) =>
  Boolean(city && state && postalCode);

export const withCompletion = (address: SavedAddress, completion: AddressCompletion): SavedAddress => ({
  ...address,
  ...completion,
  postalCode: Number(completion.postalCode),
});

/**
 * The address with the details that the shopper added; null while it still lacks something for a delivery.
 */
export async function completeAddress(address: SavedAddress): Promise<SavedAddress | null> {
  const completion = await completionOf(address);
  if (completion) return withCompletion(address, completion);
  return hasMandatoryFields(address) ? address : null;
}
