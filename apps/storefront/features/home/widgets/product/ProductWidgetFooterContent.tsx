import { Text } from '@storefront/design/text/Text';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { VariantsLabelWithSize } from '@storefront/ui-kit/widgets/VariantsLabelWithSize';
import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { CardPart } from './CardPart';
import { cardPrice } from './cardPrice';
import { fireARDEvent } from './fireARDEvent';
import type { CardProps } from './ProductWidgetContent';
import { isLargeCard } from './productCardData';
import { SeenWhole } from './SeenWhole';

const PRICE_ON_REQUEST = '*Price on request';

/** Name, variants and price. */
export function ProductWidgetFooterContent({
  widgetDetails,
  analyticsData,
  onStartAnimation,
  onStopAnimation,
  navigateToPDP,
}: Omit<CardProps, 'layoutWidth' | 'navigateToStore'>) {
  const details = useRef<HostInstance>(null);
  const { name, variantOptionDetails } = widgetDetails.data ?? {};
  const isLarge = isLargeCard(widgetDetails);

  return (
    <InView
      onChange={isInView => isInView && fireARDEvent('WIDGET_IMAGE', 'IMPRESSION', analyticsData)}
      style={styles.block}
    >
      <SeenWhole content={details} event="WIDGET_PRODUCT_INFO" analyticsData={analyticsData} />
      <CardPart
        ref={details}
        testID="product-details"
        onPressIn={onStartAnimation}
        onPressOut={onStopAnimation}
        onPress={() => {
          fireARDEvent('WIDGET_PRODUCT_INFO', 'CLICK', analyticsData);
          navigateToPDP();
        }}
        style={[styles.details, { marginTop: isLarge ? 2 : 4 }]}
      >
        <Text category={isLarge ? 'b2' : 'b1'} color="high" numberOfLines={2}>
          {name}
        </Text>
        <VariantsLabelWithSize options={variantOptionDetails?.options} />
        <Price {...widgetDetails} />
      </CardPart>
    </InView>
  );
}

function Price(widget: CardProps['widgetDetails']) {
  const isLarge = isLargeCard(widget);
  const price = cardPrice(widget.data ?? {});
  if (!price) {
    return (
      <Text category={isLarge ? 'b3' : 'b1'} weight="medium">
        {PRICE_ON_REQUEST}
      </Text>
    );
  }

  const full = price.full && (
    <Text category="b3" weight="regular" color="color-basic-60" style={styles.struck}>
      {price.full}
    </Text>
  );
  return (
    <View style={isLarge ? styles.row : styles.column}>
      {isLarge && full}
      <Text category={isLarge ? 'b2' : 'b1'} weight="bold">
        {price.selling}
        {price.off && (
          <Text category="b2" weight="regular" color="color-warning-700">
            {price.off}
          </Text>
        )}
      </Text>
      {!isLarge && full}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1 },
  details: { flexGrow: 1, gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  column: { marginTop: 4, alignItems: 'flex-start', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
});
