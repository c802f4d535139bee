import { DELIVERY_ACROSS_INDIA, DELIVERY_COPY } from '../copies';
import type { StoreRecord } from '../data/StoreDetail';

/** The delivery region in one line; empty when the store doesn't name one. */
export function getDeliveryRegion({
  interDeliveryConfig,
  address,
}: Pick<StoreRecord, 'interDeliveryConfig' | 'address'>) {
  if (interDeliveryConfig?.enabled) return DELIVERY_ACROSS_INDIA;
  return address?.city ? `${DELIVERY_COPY.DELIVERY_ONLY_IN}${address.city}` : '';
}
