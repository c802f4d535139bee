import type { IconName } from '@storefront/design/icons/icons';
import { displayAddressNameAndIcon } from '@storefront/features/address/data/displayAddressNameAndIcon';
import { getFormattedAddress } from '@storefront/features/address/data/getFormattedAddress';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';

export type AddressSheetState = {
  TITLE: string;
  DESCRIPTION: string;
  CTA_TEXT: string;
  HIDE_CHEVRON_ICON: boolean;
  SHOW_ERROR_MESSAGE: boolean;
  /** The chosen address is complete, or there is none. */
  IS_VALID_ADDRESS?: boolean;
  ADDRESS_ICON?: IconName;
};

/** The states of the delivery address in the cart's sheet. */
export const ADDRESS_BOTTOM_SHEET_STATE = {
  NO_ADDRESS: {
    TITLE: 'Add an address',
    DESCRIPTION: 'For delivery of this order',
    CTA_TEXT: 'Add new address',
    HIDE_CHEVRON_ICON: true,
    SHOW_ERROR_MESSAGE: false,
  },
  MULTIPLE_ADDRESSES: {
    TITLE: 'Select delivery address',
    DESCRIPTION: '',
    CTA_TEXT: 'Select address',
    HIDE_CHEVRON_ICON: false,
    SHOW_ERROR_MESSAGE: false,
  },
  UNSERVICEABLE_ADDRESS: {
    TITLE: 'Select another address',
    DESCRIPTION: 'For delivery of this order',
    CTA_TEXT: 'Select another address',
    HIDE_CHEVRON_ICON: false,
    SHOW_ERROR_MESSAGE: true,
  },
  SERVICEABLE_ADDRESS: {
    TITLE: '',
    DESCRIPTION: '',
    CTA_TEXT: 'Proceed to payment',
    HIDE_CHEVRON_ICON: false,
    SHOW_ERROR_MESSAGE: false,
  },
} satisfies Record<string, AddressSheetState>;

type Choice = {
  address: SavedAddress | null;
  addressListLength: number;
  /** City, state and postal code are known, even if only from the shopper. */
  isComplete: boolean;
};

export function addressBottomSheetState({
  address,
  addressListLength,
  isComplete,
}: Choice): AddressSheetState {
  const { NO_ADDRESS, MULTIPLE_ADDRESSES, UNSERVICEABLE_ADDRESS, SERVICEABLE_ADDRESS } =
    ADDRESS_BOTTOM_SHEET_STATE;
  if (address?.serviceabilityType === 'UNSERVICEABLE') return UNSERVICEABLE_ADDRESS;
  if (address && isComplete) {
    const { addressTag, icon } = displayAddressNameAndIcon(address, true);
    return {
      ...SERVICEABLE_ADDRESS,
      TITLE: addressTag,
      DESCRIPTION: getFormattedAddress(address),
      IS_VALID_ADDRESS: true,
      ADDRESS_ICON: icon,
    };
  }
  const IS_VALID_ADDRESS = !address;
  if (!addressListLength) return { ...NO_ADDRESS, IS_VALID_ADDRESS };
  return {
    ...MULTIPLE_ADDRESSES,
    DESCRIPTION: `You have ${addressListLength} saved ${addressListLength > 1 ? 'addresses' : 'address'}`,
    IS_VALID_ADDRESS,
  };
}
