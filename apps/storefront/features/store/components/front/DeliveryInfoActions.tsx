import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { getDeliveryRegion } from '../../logic/getDeliveryRegion';
import { TEST_IDS_SF } from '../../testIds';
import { ShopOnlineStatus } from './ShopOnlineStatus';

type Props = {
  /** Told where on the screen the line stands. */
  setDeliveryInfoOffset?: (offset: number) => void;
};

/** Where the store delivers, while it takes orders. */
export function DeliveryInfoActions({ setDeliveryInfoOffset }: Props) {
  const store = useStoreInfo();
  const line = useRef<HostInstance>(null);
  if (store.settings.online === false) return <ShopOnlineStatus />;

  return (
    <View
      ref={line}
      collapsable={false}
      onLayout={() => line.current?.measureInWindow((_x, y) => setDeliveryInfoOffset?.(y || 0))}
      style={styles.row}
      testID={TEST_IDS_SF.DELIVERY_INFO_VIEW}
    >
      <SvgIcon icon="Truck" width={16} height={16} color="color-primary" />
      <Text category="b2" color="color-basic-75" style={styles.text}>
        {getDeliveryRegion(store)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
