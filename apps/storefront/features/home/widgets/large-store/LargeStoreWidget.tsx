import type { Coupon } from '@storefront/ui-kit/coupon/couponTexts';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressableCard } from '../PressableCard';
import type { StoreSummary } from '../store/storeSummary';
import { WidgetStoreInfo } from '../store/WidgetStoreInfo';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps } from '../widgetRecord';
import { LargeStoreWidgetImages } from './LargeStoreWidgetImages';

export type LargeStore = StoreSummary & {
  /** Left, middle top, middle bottom, right. */
  images?: string[] | null;
  coupon?: Coupon;
};

type Props = Pick<WidgetProps<LargeStore>, 'widgetDetails' | 'style'>;

const SIDE = 16;

/** A store with four of its pictures. */
export const LargeStoreWidget = memo(function LargeStoreWidget({
  widgetDetails: { cta, data },
  style,
}: Props) {
  const openCta = useCtaHandler();
  const { width } = useWindowDimensions();
  const [cardWidth, setCardWidth] = useState(width - 2 * SIDE);
  if (!data) return null;

  return (
    <PressableCard style={style} onPress={() => cta && openCta({ ...cta, storeId: data.id })}>
      <Card style={styles.card} onLayout={({ nativeEvent }) => setCardWidth(nativeEvent.layout.width)}>
        <LargeStoreWidgetImages storeWidgetData={data} cardWidth={cardWidth} />
        <View style={styles.facts}>
          <WidgetStoreInfo storeInfo={data} />
        </View>
      </Card>
    </PressableCard>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: SIDE, padding: 0 },
  facts: { padding: 16 },
});
