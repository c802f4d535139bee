import { StoreWidgetImage } from '@storefront/features/home/widgets/store/StoreWidgetImage';
import type { StoreSummary } from '@storefront/features/home/widgets/store/storeSummary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Pressable, StyleSheet } from 'react-native';
import { WidgetStoreInfo } from './WidgetStoreInfo';

type Props = {
  store: StoreSummary;
  ctaPressCallback: () => void;
  /** Told each time the row comes into sight. */
  sendImpressionEvent: () => void;
};

/** A store that was found. */
export const StoreWidget = ({ store, ctaPressCallback, sendImpressionEvent }: Props) => (
  <InView onChange={isInView => isInView && sendImpressionEvent()}>
    <Pressable
      // No "button": it holds one.
      accessibilityRole="link"
      accessibilityLabel={store.name}
      onPress={ctaPressCallback}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <StoreWidgetImage brandImage={store.brandImage} enabled={store.enabled !== false} />
      <WidgetStoreInfo storeInfo={store} onPressHandler={ctaPressCallback} />
    </Pressable>
  </InView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  pressed: { opacity: 0.7 },
});
