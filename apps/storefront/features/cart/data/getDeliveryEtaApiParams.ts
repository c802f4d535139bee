import type { DeliveryInfoParams } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { isNumber } from '@storefront/ui-kit/format/numbers';

type Place = { lat?: string | number; lng?: string | number; postalCode?: string | number };

type Options = {
  storeId: string;
  selectedAddress?: Place | null;
  pickupAddress?: Place | null;
  /** Wins over the selected address's. */
  dropPincode?: string;
};

// A missing text read as a number would be 0, which is a place.
const read = (coordinate?: string | number) => (isNumber(coordinate) ? Number(coordinate) : Number.NaN);

/** What to ask the server for a delivery estimate with. */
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
