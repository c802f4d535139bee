import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { useValidateAddressMandatoryFields } from '@storefront/features/address/data/useValidateAddressMandatoryFields';
import { Logger } from '@storefront/shell/Logger';
import { useEffect, useState } from 'react';
import { type AddressSheetState, addressBottomSheetState } from './addressBottomSheetState';

type Choice = {
  /** Whether the cart has to be delivered. */
  isPhysical: boolean;
  addressListLength: number;
  userSelectedAddress: SavedAddress | null;
};

/** The address sheet's state; undefined until the address has been checked. */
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
