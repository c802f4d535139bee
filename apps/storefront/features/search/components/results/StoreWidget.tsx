import { StoreWidgetImage } from '@storefront/features/home/widgets/store/StoreWidgetImage';
import type { StoreSummary } from '@storefront/features/home/widgets/store/storeSummary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Pressable, StyleSheet } from 'react-native';
import { WidgetStoreInfo } from './WidgetStoreInfo';

type Props = {
  store: StoreSummary;
  ctaPressCallback: () => void;
  /** Called each time that the row comes into sight. */
  sendImpressionEvent: () => void;
};

/** A store among the search results. */
export const StoreWidget = ({ store, ctaPressCallback, sendImpressionEvent }: Props) => (
  <InView onChange={isInView => isInView && sendImpressionEvent()}>
    <Pressable
      // Not a "button", as it contains one.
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
