import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { platformOS } from '@platform/platformOS';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { memo, useMemo, useRef } from 'react';
import { Animated, type HostInstance, StyleSheet } from 'react-native';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps, WidgetRecord } from '../widgetRecord';
import { fireARDEvent } from './fireARDEvent';
import { ProductWidgetContent } from './ProductWidgetContent';
import type { ProductCardData } from './productCardData';
import { CardRowContext, SeenWhole } from './SeenWhole';

/** The column and row of a card in a list with two columns. */
const getStackCardPosition = (index?: number): [hpos: number, vpos: number] | [] =>
  index === undefined ? [] : [index % 2 ? 2 : 1, Math.floor(index / 2)];

/** The product's details for the events of its card. */
function getProductWidgetAnalyticsData(
  widget: WidgetRecord<{ id?: string; storeId?: string }> | null | undefined,
  index?: number,
) {
  if (!widget) return null;
  const [hpos, vpos] = getStackCardPosition(index);
  const { id, size, data } = widget;
  const context = { cardType: size, widgetId: id, hpos, vpos, storeId: data?.storeId };
  return { label: data?.id, context };
}

type Props = WidgetProps<ProductCardData>;

/** A product with its store, as a large card or a small one. */
export const ProductWidget = memo(function ProductWidget({
  widgetDetails,
  style,
  layoutWidth,
  widgetIndex,
  scrollPos,
  isVisible,
}: Props) {
  const row = useMemo(() => ({ scrollPos, isVisible }), [scrollPos, isVisible]);
  return (
    <CardRowContext value={row}>
      <Card widgetDetails={widgetDetails} style={style} layoutWidth={layoutWidth} widgetIndex={widgetIndex} />
    </CardRowContext>
  );
});

const Card = memo(function Card({
  widgetDetails,
  style,
  layoutWidth,
  widgetIndex = 0,
}: Pick<Props, 'widgetDetails' | 'style' | 'layoutWidth' | 'widgetIndex'>) {
  const { cta, data } = widgetDetails;
  const openCta = useCtaHandler();
  const card = useRef<HostInstance>(null);
  const scale = useAnimatedValue(1);
  const analyticsData = useMemo(
    () => getProductWidgetAnalyticsData(widgetDetails, widgetIndex),
    [widgetDetails, widgetIndex],
  );

  const scaleTo = (toValue: number) => {
    if (platformOS === 'android') return;
    Animated.timing(scale, { toValue, duration: 100, useNativeDriver: NATIVE_DRIVER }).start();
  };
  const navigateToStore = () => {
    if (!data?.storeId) return;
    fireARDEvent('WIDGET_STORE_NAME', 'CLICK', analyticsData);
    openCta({ type: 'STORE_HOME', link: data.slug });
  };

  return (
    <Animated.View
      ref={card}
      style={[
        style,
        styles.card,
        layoutWidth ? { width: layoutWidth } : styles.alone,
        { transform: [{ scale }] },
      ]}
    >
      <SeenWhole content={card} event="STACK_CARD" analyticsData={analyticsData} />
      <ProductWidgetContent
        widgetDetails={widgetDetails}
        layoutWidth={layoutWidth}
        analyticsData={analyticsData}
        onStartAnimation={() => scaleTo(0.95)}
        onStopAnimation={() => scaleTo(1)}
        navigateToPDP={() => cta && openCta({ ...cta, storeId: data?.storeId }, data?.slug)}
        navigateToStore={navigateToStore}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 24, alignSelf: 'center', width: '100%' },
  alone: { paddingHorizontal: 16 },
});
