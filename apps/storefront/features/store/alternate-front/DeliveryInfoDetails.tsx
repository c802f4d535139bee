import { Text } from '@storefront/design/text/Text';
import type { DeliveryInfo } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_INFO_COPIES } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { useGetDeliveryCharges, useGetDeliveryInfoEta } from '../deliveryTexts';
import { ALTERNATE_FRONT_EVENTS } from './events';

type Props = {
  fontCategory?: 'b1' | 'b2';
  loading: boolean;
  deliveryInfo?: DeliveryInfo | null;
  dropPincodeIsAvailable: boolean;
};

/** The store's delivery time and fee for the shopper. */
export function DeliveryInfoDetails({
  fontCategory = 'b2',
  loading,
  deliveryInfo,
  dropPincodeIsAvailable,
}: Props) {
  const { name, storeId } = useStoreInfo();
  const { postalCode, addressLabel } = use(SelectedAddressInfoContext)?.selectedAddressInfo ?? {};
  const estimate = useGetDeliveryInfoEta(dropPincodeIsAvailable, deliveryInfo);
  const charge = useGetDeliveryCharges(dropPincodeIsAvailable, deliveryInfo);
  const gap = useIsDesktop() ? 8 : 4;

  const report = useEffectEvent(() => {
    if (loading || !postalCode) return;
    Analytics.impressionEvent({
      category: ALTERNATE_FRONT_EVENTS.CLICK_ADDRESS,
      context: {
        address_label: addressLabel,
        pincode: postalCode,
        del_eta: estimate?.text,
        store_id: storeId,
        del_charge_msg: charge?.text,
        del_time: deliveryInfo?.deliveryEta ? 1 : 0,
      },
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is reported once
  useEffect(() => report(), [loading]);

  if (loading) {
    return (
      <View style={[styles.lines, { gap }]}>
        <Shimmer height={14} />
        <Shimmer width="60%" height={14} />
      </View>
    );
  }
  if (deliveryInfo?.error) {
    return <Text category={fontCategory}>{DELIVERY_INFO_COPIES.API_FETCHING_ERROR}</Text>;
  }

  const strong = (text: string) => (
    <Text category={fontCategory} weight="medium" color="color-basic-60">
      {text}
    </Text>
  );
  const amountAt = charge?.text.indexOf('₹') ?? -1;
  return (
    <View style={[styles.lines, { gap }]}>
      {estimate && (
        <Text category={fontCategory} color={estimate.color}>
          {deliveryInfo?.deliveryEta?.max ? (
            <>
              {`${name} delivers in `}
              {strong(estimate.text)}
            </>
          ) : (
            estimate.text
          )}
        </Text>
      )}
      {charge?.text ? (
        <Text category={fontCategory} color={charge.color}>
          {amountAt < 0 ? charge.text : charge.text.slice(0, amountAt)}
          {amountAt >= 0 && strong(charge.text.slice(amountAt))}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { width: '100%' } });
