import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Logger } from '@storefront/shell/Logger';
import { getNumber, isNumber } from '@storefront/ui-kit/format/numbers';
import { use, useCallback, useRef, useState } from 'react';
import { type DeliveryInfo, type DeliveryInfoParams, fetchDeliveryInfo } from './fetchDeliveryInfo';

const asText = (coordinate?: number) => (isNumber(coordinate) ? String(coordinate) : undefined);

/** An estimate in words, such as "2-4 days"; null when the server gave none. */
function estimateIn({ deliveryEta }: DeliveryInfo) {
  return deliveryEta?.max ? `${deliveryEta.min}-${deliveryEta.max} ${deliveryEta.unit}` : null;
}

/** Asks whether and when a store delivers, and stores the answer with the selected address. */
export function useDeliveryEta() {
  const selected = use(SelectedAddressInfoContext);
  const [deliveryInfo, setDeliveryInfo] = useState<DeliveryInfo>();
  const [isLoading, setIsLoading] = useState(false);
  const latest = useRef<DeliveryInfoParams>(undefined);
  const pincodeNow = selected?.selectedAddressInfo.postalCode;
  const updateSelected = selected?.updateSelectedAddressInfo;

  const fetchDeliveryEta = useCallback(
    async (params: DeliveryInfoParams, updateSelectedAddress = true) => {
      latest.current = params;
      setIsLoading(true);
      try {
        const info = await fetchDeliveryInfo(params);
        if (latest.current !== params) return;
        if (updateSelectedAddress) {
          updateSelected?.(address => {
            // The shopper has chosen another address meanwhile.
            if (String(address.postalCode ?? '') !== String(pincodeNow ?? '')) return address;
            const { addressId, addressLabel } = address;
            return {
              ...address,
              lat: asText(params.dropLat),
              lng: asText(params.dropLng),
              postalCode: getNumber(params.dropPincode) || params.dropPincode,
              // A pincode alone doesn't identify a saved address.
              ...(params.dropLng
                ? { addressId, addressLabel }
                : { addressId: undefined, addressLabel: undefined }),
              deliveryEta: estimateIn(info),
              storeId: info.storeId,
            };
          });
        }
        setDeliveryInfo(info);
        setIsLoading(false);
      } catch (error) {
        Logger.recordError(error);
      }
    },
    [pincodeNow, updateSelected],
  );

  return { fetchDeliveryEta, deliveryInfo, isLoading };
}
