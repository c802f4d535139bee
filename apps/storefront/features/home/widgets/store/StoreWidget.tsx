import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps } from '../widgetRecord';
import { StoreWidgetImage } from './StoreWidgetImage';
import type { StoreSummary } from './storeSummary';
import { WidgetStoreInfo } from './WidgetStoreInfo';

type Props = Pick<WidgetProps<StoreSummary>, 'widgetDetails' | 'style'> & {
  showDeliveryInfo?: boolean;
  /** Called with the store's slug at each press, also when the press leads nowhere. */
  ctaPressCallback?: (slug: string) => void;
  /** Called each time that the row comes into sight. */
  sendImpressionEvent?: () => void;
};

/** A store in one row. */
export const StoreWidget = memo(function StoreWidget({
  widgetDetails: { cta, data: store },
  style,
  showDeliveryInfo,
  ctaPressCallback,
  sendImpressionEvent,
}: Props) {
  const openCta = useCtaHandler();
  if (!store) return null;

  const press = () => {
    if (cta) openCta({ ...cta, storeId: store.id });
    ctaPressCallback?.(store.slug);
  };
  const row = (
    <Pressable accessibilityRole="button" onPress={press} style={[styles.row, style]}>
      <StoreWidgetImage brandImage={store.brandImage} enabled={store.enabled !== false} />
      <View style={styles.info}>
        <WidgetStoreInfo storeInfo={store} showDeliveryInfo={showDeliveryInfo} />
      </View>
    </Pressable>
  );
  if (!sendImpressionEvent) return row;
  return <InView onChange={isInView => isInView && sendImpressionEvent()}>{row}</InView>;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  info: { flex: 1 },
});
