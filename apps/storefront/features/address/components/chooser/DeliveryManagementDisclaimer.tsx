import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import type { ChooserState } from './AddressLargeScreen';

/** Says that the store delivers by itself. */
export function DeliveryManagementDisclaimer({ state }: { state: ChooserState }) {
  const { value } = useTheme();
  const { storeId, name } = useStoreInfo();
  const dispatchTime = useCartViewData(storeId)?.store?.settings?.dispatchTime;
  if (state === 'SELECTED_SUCCESS') {
    return (
      <View style={[styles.note, { backgroundColor: value['color-basic-5'] }]}>
        <Text category="b2" style={styles.texts}>
          {`All deliveries are managed by ${name}${dispatchText(dispatchTime)}`}
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.note, { backgroundColor: value['color-critical-25'] }]}>
      <CdnImage id="doriv/parachute_delivery" width={28} height={36} isImageKitEnabled />
      <View style={styles.texts}>
        <Text category="b2" weight="bold">{`The order delivery is managed by ${name}.`}</Text>
        <Text category="b2">Tracking information will be available once the order is dispatched</Text>
      </View>
    </View>
  );
}

function dispatchText(days?: { min: number; max: number }) {
  if (!days) return '';
  const { min, max } = days;
  return `. Orders are usually dispatched in ${min === max ? `${min} day(s)` : `${min} - ${max} days`}`;
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
