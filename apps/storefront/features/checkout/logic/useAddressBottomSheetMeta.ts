import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { useValidateAddressMandatoryFields } from '@storefront/features/address/data/useValidateAddressMandatoryFields';
import { Logger } from '@storefront/shell/Logger';
import { useEffect, useState } from 'react';
import { type AddressSheetState, addressBottomSheetState } from './addressBottomSheetState';

type Choice = {
  /** Only goods are delivered. */
  isPhysical: boolean;
  addressListLength: number;
  userSelectedAddress: SavedAddress | null;
};

/** What the address sheet says of the choice; nothing until it is known whether the address lacks anything. */
export function useAddressBottomSheetMeta({ isPhysical, addressListLength, userSelectedAddress }: Choice) {
  const validate = useValidateAddressMandatoryFields();
  const [state, setState] = useState<AddressSheetState | null>(null);

  useEffect(() => {
    if (!isPhysical) return setState(null);
    let isCurrent = true;
    const address = userSelectedAddress;
    const show = (isComplete: boolean) =>
      isCurrent && setState(addressBottomSheetState({ address, addressListLength, isComplete }));
    validate(address).then(show).catch(Logger.recordError);
    return () => {
      isCurrent = false;
    };
  }, [isPhysical, addressListLength, userSelectedAddress, validate]);

  return state;
}
