import { type Dispatch, type ReactNode, type SetStateAction, useEffect, useMemo, useState } from 'react';
import { createContext } from '../createContext';
import { type HostHeaders, headerText } from '../host/hostHeaders';
import { endsWithSession } from '../shopperSession';

export type SelectedAddressInfo = {
  lat?: string | number;
  lng?: string | number;
  postalCode?: string | number;
  addressId?: string;
  addressLabel?: string;
  /** The last delivery estimate as text, such as "2-4 days". */
  deliveryEta?: string | null;
  /** Whose estimate that is. */
  storeId?: string;
};

type SelectedAddress = {
  selectedAddressInfo: SelectedAddressInfo;
  /** Takes the place of the whole record. */
  updateSelectedAddressInfo: Dispatch<SetStateAction<SelectedAddressInfo>>;
};

export const SelectedAddressInfoContext = createContext<SelectedAddress | null>(null);

type Props = { headers: HostHeaders | null; children: ReactNode };

export function SelectedAddressInfoProvider({ headers, children }: Props) {
  const [selectedAddressInfo, updateSelectedAddressInfo] = useState<SelectedAddressInfo>(() => ({
    lat: headerText(headers, 'lat'),
    lng: headerText(headers, 'lng'),
    postalCode: headerText(headers, 'postalCode'),
    addressId: headerText(headers, 'addressId'),
    addressLabel: headerText(headers, 'addressLabel'),
    deliveryEta: null,
  }));
  // The location stays; the address belonged to the shopper who has signed out.
  useEffect(
    () =>
      endsWithSession(() =>
        updateSelectedAddressInfo(({ lat, lng, postalCode }) => ({
          lat,
          lng,
          postalCode,
          deliveryEta: null,
        })),
      ),
    [],
  );
  const selected = useMemo(() => ({ selectedAddressInfo, updateSelectedAddressInfo }), [selectedAddressInfo]);
  return (
    <SelectedAddressInfoContext.Provider value={selected}>{children}</SelectedAddressInfoContext.Provider>
  );
}
