import type { DeliveryInfo } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { useStoreInfo } from './data/StoreContext';

type Line = { text: string; color: string };

type Headline = {
  storeName: string;
  addressId?: string;
  postalCode?: string | number;
  /** The estimate for the selected address, as text. */
  deliveryEta?: string | null;
  hasError?: boolean;
  serviceabilityType?: string;
};

/** The text for a store's delivery to the selected address. */
export function getDisplayTextAndStyles({
  storeName,
  addressId,
  postalCode,
  deliveryEta,
  hasError,
  serviceabilityType,
}: Headline): Line {
  const unknown = { text: `Direct delivery by ${storeName}`, color: 'color-basic-75' };
  if (hasError) return unknown;
  if (deliveryEta) return { text: `${storeName} delivers in ${deliveryEta}`, color: 'color-primary' };
  if (!addressId && !postalCode) return unknown;
  return serviceabilityType && serviceabilityType !== 'UNSERVICEABLE'
    ? { text: `Order delivered by ${storeName}`, color: 'color-primary' }
    : { text: `${storeName} does not deliver`, color: 'color-critical-400' };
}

/** The delivery time of the store in view to the given pincode. */
export function useGetDeliveryInfoEta(
  dropPincodeIsAvailable: boolean,
  deliveryInfo?: DeliveryInfo | null,
): Line | null {
  const { name } = useStoreInfo();
  if (!dropPincodeIsAvailable) return null;
  if (deliveryInfo?.serviceabilityType === 'UNSERVICEABLE') {
    return { text: 'Apologies, we do not deliver to your location (yet!)', color: 'color-critical' };
  }
  const { min, max, unit } = deliveryInfo?.deliveryEta ?? {};
  return { text: max ? `${min}-${max} ${unit}` : `Order delivered by ${name}`, color: 'color-basic-60' };
}

/** The delivery fee of the store in view to the given pincode; without one, its general fee. */
export function useGetDeliveryCharges(
  dropPincodeIsAvailable: boolean,
  deliveryInfo?: DeliveryInfo | null,
): Line | null {
  const { address, interDeliveryConfig, intraDeliveryConfig } = useStoreInfo();
  const general = useGetDeliveryChargesText();
  const plain = (text: string) => ({ text, color: 'color-basic-60' });
  if (!dropPincodeIsAvailable) return plain(general);

  const type = deliveryInfo?.serviceabilityType;
  if (type === 'UNSERVICEABLE') {
    if (interDeliveryConfig?.enabled) return plain('Delivering pan India');
    return plain(address?.city ? `Delivery only in ${address.city}` : '');
  }
  const config =
    type === 'INTER_CITY_SERVICEABLE'
      ? interDeliveryConfig
      : type === 'INTRA_CITY_SERVICEABLE'
        ? intraDeliveryConfig
        : null;
  switch (config?.deliveryFeeType) {
    case 'FREE_DELIVERY':
      return { text: 'Free delivery on all orders!', color: 'color-positive' };
    case 'FREE_DELIVERY_ABOVE_BASE_AMOUNT':
      return plain(`Free delivery on orders above ₹${config.baseAmount}`);
    case 'FLAT_RATE_DELIVERY':
    case 'PER_KM_RATE_DELIVERY':
      return plain('Delivery charge will apply');
    default:
      return null;
  }
}

const FEES = ['FLAT_RATE_DELIVERY', 'FREE_DELIVERY_ABOVE_BASE_AMOUNT', 'PER_KM_RATE_DELIVERY'];

/** The general delivery fee of the store in view; empty when there is nothing to say. */
export function useGetDeliveryChargesText(): string {
  const { address, interDeliveryConfig: inter, intraDeliveryConfig: intra } = useStoreInfo();
  if (!intra?.enabled) return '';

  const isIntraFree = intra.deliveryFeeType === 'FREE_DELIVERY';
  if (!inter?.enabled) {
    if (isIntraFree) return 'Free delivery for all orders';
    return FEES.includes(intra.deliveryFeeType ?? '') ? 'Delivery fee will apply' : '';
  }
  const isInterFree = inter.deliveryFeeType === 'FREE_DELIVERY';
  if (isIntraFree && isInterFree) return 'Free delivery on all orders';
  if (!isIntraFree && !isInterFree) return 'Delivery fee will apply';
  if (!address?.city) return '';
  return `Free delivery on all orders ${isIntraFree ? 'within' : 'outside'} ${address.city}`;
}

/** How soon the store in view dispatches an order. */
export function useShopDispatchTime(): string | null {
  const { dispatchTime } = useStoreInfo().settings;
  if (!dispatchTime) return null;
  const { min, max } = dispatchTime;
  if (min !== max) return `Usually dispatches orders in ${min} - ${max} days`;
  return min === 1 ? 'Usually dispatches orders on the same day' : `Usually dispatches orders in ${min} days`;
}
