import type { SavedAddress } from './UserAddresses';

/** The address in one line. */
export const getFormattedAddress = ({ address, addressLine2, formattedAddress }: SavedAddress) =>
  `${address ? `${address}, ` : ''}${addressLine2 ? `${addressLine2} ` : ''}${formattedAddress ?? ''}`;
