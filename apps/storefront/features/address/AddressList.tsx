import { useNavigation } from '@react-navigation/native';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useEffect, useEffectEvent, useState } from 'react';
import { AddressSmallScreen } from './AddressSmallScreen';
import { AddressLargeScreen } from './components/chooser/AddressLargeScreen';
import type { SavedAddress } from './data/UserAddresses';
import { useAddressList, useAddressListData } from './data/useAddressListData';
import { useFetchAddressListFromServer } from './data/useFetchAddressListFromServer';
import { useValidateAddressMandatoryFields } from './data/useValidateAddressMandatoryFields';

type Props = {
  storeId: string;
  /** Whether the sheet is open; on large screens, the dialog. */
  open?: boolean;
  setOpen?: (open: boolean) => void;
  /** Gets a complete address; null when the owner's address lacks something. */
  setAddressSelected: (address: SavedAddress | null) => void;
  addressSelected?: SavedAddress | null;
  shouldShowBanner?: boolean;
  /** Lists the store's answer instead of the addresses in its cart. */
  fetchAddressesFromAddressApi?: boolean;
  showAddressInModal?: boolean;
  /** Keeps addresses that the store doesn't deliver to from being chosen. */
  shouldShowUnserviceable?: boolean;
};

/** Lets a signed-in shopper choose among the saved addresses. */
export function AddressList({
  storeId,
  open = false,
  setOpen,
  setAddressSelected,
  addressSelected = null,
  shouldShowBanner = true,
  fetchAddressesFromAddressApi = false,
  showAddressInModal = false,
  shouldShowUnserviceable = true,
}: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isLarge = useScreenSize() === ScreenSize.Large;
  const addresses = useAddressListData(storeId, fetchAddressesFromAddressApi);
  const isWaiting = useFetchedAddresses(storeId, open && fetchAddressesFromAddressApi);
  const checked = useCheckedAddress(addressSelected, () => setAddressSelected(null));

  if (isLarge) {
    if (checked === undefined) return null;
    return (
      <AddressLargeScreen
        addresses={addresses}
        setAddressSelected={setAddressSelected}
        addressChosenAlready={checked}
        isOpen={open}
        setOpen={setOpen}
        showAddressInModal={showAddressInModal}
        shouldShowUnserviceable={shouldShowUnserviceable}
      />
    );
  }
  return (
    <AddressSmallScreen
      open={open}
      setOpen={isOpen => setOpen?.(isOpen)}
      addresses={isWaiting ? undefined : addresses}
      setShowAddressSelected={setAddressSelected}
      shouldShowBanner={shouldShowBanner}
      shouldShowUnserviceable={shouldShowUnserviceable}
      navigation={navigation}
    />
  );
}

/** Fetches the store's addresses unless they are cached; true while there is nothing to show. */
function useFetchedAddresses(storeId: string, isNeeded: boolean) {
  const isThere = useAddressList(storeId) !== null;
  const fetchAddresses = useFetchAddressListFromServer(storeId);
  const [showToast] = useToast();
  const [fetch, isFetching] = useRun(() => fetchAddresses().catch(tellFailure));
  const tellFailure = (failure: Error) => {
    if (!isThere) showToast(getErrorDescription(failure) ?? failure.message);
  };
  const start = useEffectEvent(() => fetch());
  useEffect(() => {
    if (isNeeded) start();
  }, [isNeeded]);
  return isNeeded && isFetching && !isThere;
}

/**
 * The owner's address once it has been checked; null when it lacks something, which `onIncomplete` reports.
 */
function useCheckedAddress(address: SavedAddress | null, onIncomplete: () => void) {
  const isComplete = useValidateAddressMandatoryFields();
  const [checked, setChecked] = useState<SavedAddress | null | undefined>(address ? undefined : null);
  const refuse = useEffectEvent(onIncomplete);

  useEffect(() => {
    if (!address) return setChecked(null);
    let isWanted = true;
    isComplete(address)
      .then(isFine => {
        if (!isWanted) return;
        setChecked(isFine ? address : null);
        if (!isFine) refuse();
      })
      .catch(Logger.recordError);
    return () => {
      isWanted = false;
    };
  }, [address, isComplete]);

  return checked;
}
