import { type Dispatch, type ReactNode, type SetStateAction, useMemo, useState } from 'react';
import { createContext } from '../createContext';
import { type HostHeaders, headerText } from '../host/hostHeaders';
import { useSessionState } from '../useSessionState';

export type SelectedAddressInfo = {
  lat?: string | number;
  lng?: string | number;
  postalCode?: string | number;
  addressId?: string;
  addressLabel?: string;
  /** The last delivery estimate as text, such as "2-4 days". */
  deliveryEta?: string | null;
  /** The store that the estimate is from. */
  storeId?: string;
};

type SelectedAddress = {
  selectedAddressInfo: SelectedAddressInfo;
  /** Replaces the whole record. */
  updateSelectedAddressInfo: Dispatch<SetStateAction<SelectedAddressInfo>>;
};

export const SelectedAddressInfoContext = createContext<SelectedAddress | null>(null);

type Props = { headers: HostHeaders | null; children: ReactNode };

export function SelectedAddressInfoProvider({ headers, children }: Props) {
  // After a sign-out only the phone's location remains, without the address that the last shopper chose.
  const [place] = useState(() => ({
    lat: headerText(headers, 'lat'),
    lng: headerText(headers, 'lng'),
    postalCode: headerText(headers, 'postalCode'),
    deliveryEta: null,
  }));
  const address = {
    addressId: headerText(headers, 'addressId'),
    addressLabel: headerText(headers, 'addressLabel'),
  };
  const [selectedAddressInfo, updateSelectedAddressInfo] = useSessionState<SelectedAddressInfo>(
    { ...place, ...address },
    place,
  );
  const selected = useMemo(
    () => ({ selectedAddressInfo, updateSelectedAddressInfo }),
    [selectedAddressInfo, updateSelectedAddressInfo],
  );
  return (
    <SelectedAddressInfoContext.Provider value={selected}>{children}</SelectedAddressInfoContext.Provider>
  );
}
