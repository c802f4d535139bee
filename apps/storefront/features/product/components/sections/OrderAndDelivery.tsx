import { Text } from '@storefront/design/text/Text';
import { ALL_ORDERS_DELIVERED_BY } from '@storefront/features/store/copies';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useGetDeliveryChargesText, useShopDispatchTime } from '@storefront/features/store/deliveryTexts';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_TITLE } from './DeliveryInfo';
import { IconTextComponent } from './IconTextComponent';
import { Section } from './Section';

/** The store's general delivery terms. */
export function OrderAndDelivery() {
  const { name } = useStoreInfo();
  const charges = useGetDeliveryChargesText();
  const dispatchTime = useShopDispatchTime();
  return (
    <Section title={DELIVERY_TITLE}>
      <View style={styles.lines}>
        <IconTextComponent iconName="Package" text={ALL_ORDERS_DELIVERED_BY}>
          <Text category="b2" weight="bold" color="color-basic-75">
            {name}
          </Text>
        </IconTextComponent>
        {charges ? <IconTextComponent iconName="Star" text={charges} /> : null}
        {dispatchTime && <IconTextComponent iconName="Timer" text={dispatchTime} />}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ lines: { width: '90%', gap: 8, marginTop: 16 } });
