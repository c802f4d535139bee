import { dataOf } from '@storefront/shell/api/dataOf';
import { DeliveryEtaEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { isNumber } from '@storefront/ui-kit/format/numbers';

export const DELIVERY_INFO_API_ERRORS = { FETCH_DELIVERY_INFO: 'Could not fetch the delivery info' };

/** Made from addresses by `getDeliveryEtaApiParams`; an unknown coordinate is NaN, an unknown pincode empty. */
export type DeliveryInfoParams = {
  storeId: string;
  dropPincode: string;
  pickupPincode: string;
  dropLat?: number;
  dropLng?: number;
  pickupLat?: number;
  pickupLng?: number;
};

/** Whether a store delivers to a pincode, and when. */
export type DeliveryInfo = {
  storeId: string;
  dropPincode: string;
  serviceabilityType?: string;
  deliveryEta?: { min?: number; max?: number; unit?: string } | null;
  /** Set when the answer is unknown. */
  error?: string;
};

/** Never fails: a failure is returned as `error`. */
export async function fetchDeliveryInfo(params: DeliveryInfoParams): Promise<DeliveryInfo> {
  const { storeId, dropPincode, pickupPincode } = params;
  const failure = { error: DELIVERY_INFO_API_ERRORS.FETCH_DELIVERY_INFO, storeId, dropPincode };
  if (!dropPincode || !pickupPincode) return failure;

  const coordinates = {
    lat2: params.dropLat,
    lng2: params.dropLng,
    lat1: params.pickupLat,
    lng1: params.pickupLng,
  };
  const known = Object.entries(coordinates).filter(([, value]) => isNumber(value));
  try {
    const response = await getApiClient().get<Partial<DeliveryInfo>>({
      endpoint: fillEndpoint(DeliveryEtaEndpoint, { storeId }),
      queryParams: {
        dropPincode,
        pickupPincode,
        ...Object.fromEntries(known.map(([name, value]) => [name, String(value)])),
      },
    });
    return { ...dataOf(response, failure.error), storeId, dropPincode };
  } catch {
    return failure;
  }
}
