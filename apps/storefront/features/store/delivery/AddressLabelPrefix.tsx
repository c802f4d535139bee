import { Text } from '@storefront/design/text/Text';
import { useDeliveryETAContextStatus } from '@storefront/features/orders/data/useDeliveryETAContextStatus';
import { useStoreInfo } from '../data/StoreContext';
import { getDisplayTextAndStyles } from '../deliveryTexts';

type Props = { hasError?: boolean; serviceabilityType?: string };

/** The delivery time of the store in view to the selected address, or that it doesn't deliver there. */
export function AddressLabelPrefix(props: Props) {
  const { text, color } = useDeliveryHeadline(props);
  return (
    <Text category="b2" color={color}>
      {text}
    </Text>
  );
}

export function useDeliveryHeadline(props: Props) {
  const { name } = useStoreInfo();
  const { addressId, postalCode, deliveryEta } = useDeliveryETAContextStatus().selectedAddress;
  return getDisplayTextAndStyles({ storeName: name, addressId, postalCode, deliveryEta, ...props });
}
