import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useDeliveryETAContextStatus } from '@storefront/features/orders/data/useDeliveryETAContextStatus';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ALL_ORDERS_DELIVERED_BY, DELIVERY_COPY } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { useGetDeliveryChargesText } from '../deliveryTexts';
import { getDeliveryRegion } from '../logic/getDeliveryRegion';
import { TEST_IDS_SF } from '../testIds';

type Category = 'b1' | 'b2';
type Props = { showTitle?: boolean; fontCategory?: Category };

/** The delivery terms of the store in view: region, time, fee and service. */
export function ShopDeliveryDetails({ showTitle = true, fontCategory = 'b2' }: Props) {
  const store = useStoreInfo();
  const { isUserPincodeAvailable, isDeliveryETAAvailable, selectedAddress } = useDeliveryETAContextStatus();
  const gap = useIsDesktop() ? 8 : 4;
  const region = getDeliveryRegion(store);
  const charges = useGetDeliveryChargesText();
  const name = (
    <Text category={fontCategory} weight="bold" color="color-basic-60">
      {store.name}
    </Text>
  );

  return (
    <View style={[styles.lines, { gap }]} testID={TEST_IDS_SF.DELIVERY_DETAILS_VIEW}>
      {showTitle && (
        <Text category="h4" weight="bold" accessibilityRole="header">
          {DELIVERY_COPY.ORDERS_AND_DELIVERY}
        </Text>
      )}
      {!isDeliveryETAAvailable && region ? (
        <IconText icon="Package" category={fontCategory}>
          {region}
        </IconText>
      ) : null}
      {isDeliveryETAAvailable && (
        <IconText icon="Timer" category={fontCategory}>
          {name}
          <Text category={fontCategory} color="color-basic-60">
            {` ${DELIVERY_COPY.DELIVERS_IN}${selectedAddress.deliveryEta}`}
          </Text>
        </IconText>
      )}
      {charges ? (
        <IconText icon="Star" category={fontCategory}>
          {charges}
        </IconText>
      ) : null}
      {!isDeliveryETAAvailable && (
        <IconText icon="BagEmpty" category={fontCategory}>
          {ALL_ORDERS_DELIVERED_BY}
          {name}
        </IconText>
      )}
      {!isUserPincodeAvailable && (
        <IconText icon="LocationPinOutlineFilled" category={fontCategory}>
          {DELIVERY_COPY.ENTER_PINCODE_FOR_ETA}
        </IconText>
      )}
    </View>
  );
}

type IconTextProps = { icon: IconName; category: Category; children: ReactNode };

const IconText = ({ icon, category, children }: IconTextProps) => (
  <View style={styles.line}>
    <SvgIcon icon={icon} width={13} height={13} color="color-basic-60" style={ICON_STYLES[category]} />
    <Text category={category} color="color-basic-60" style={styles.text}>
      {children}
    </Text>
  </View>
);

/** Aligns the icon with the middle of the text's first line. */
const ICON_STYLES = { b1: { marginTop: 4 }, b2: { marginTop: 2 } };

const styles = StyleSheet.create({
  lines: { width: '90%' },
  line: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
});
