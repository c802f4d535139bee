import type { DeliveryInfoParams } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { isNumber } from '@storefront/ui-kit/format/numbers';

type Place = { lat?: string | number; lng?: string | number; postalCode?: string | number };

type Options = {
  storeId: string;
  selectedAddress?: Place | null;
  pickupAddress?: Place | null;
  /** Takes precedence over the selected address's postal code. */
  dropPincode?: string;
};

// `Number` would turn a missing text into 0, which is a valid coordinate.
const read = (coordinate?: string | number) => (isNumber(coordinate) ? Number(coordinate) : Number.NaN);

/** The parameters of a delivery estimate. */
export const getDeliveryEtaApiParams = ({
  storeId,
  selectedAddress,
  pickupAddress,
  dropPincode,
}: Options): DeliveryInfoParams => ({
  storeId,
  dropLat: read(selectedAddress?.lat),
  dropLng: read(selectedAddress?.lng),
  dropPincode: dropPincode ?? String(selectedAddress?.postalCode ?? ''),
  pickupLat: read(pickupAddress?.lat),
  pickupLng: read(pickupAddress?.lng),
  pickupPincode: String(pickupAddress?.postalCode ?? ''),
});
