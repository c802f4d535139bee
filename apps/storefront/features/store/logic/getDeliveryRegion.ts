import { DELIVERY_ACROSS_INDIA, DELIVERY_COPY } from '../copies';
import type { StoreRecord } from '../data/StoreDetail';

/** Where a store delivers, in one line; empty when it doesn't say. */
export function getDeliveryRegion({
  interDeliveryConfig,
  address,
}: Pick<StoreRecord, 'interDeliveryConfig' | 'address'>) {
  if (interDeliveryConfig?.enabled) return DELIVERY_ACROSS_INDIA;
  return address?.city ? `${DELIVERY_COPY.DELIVERY_ONLY_IN}${address.city}` : '';
}
