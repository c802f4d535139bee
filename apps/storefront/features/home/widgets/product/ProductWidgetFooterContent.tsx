import { Text } from '@storefront/design/text/Text';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { VariantsLabelWithSize } from '@storefront/ui-kit/widgets/VariantsLabelWithSize';
import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { CardPart } from './CardPart';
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

const inRupees = (amount: number) => formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });

function Price(widget: CardProps['widgetDetails']) {
  const isLarge = isLargeCard(widget);
  const price = sellingPrice(widget.data ?? {});
  // For a product without a price the feed sends 0.
  if (!price || !(price.full ?? price.selling)) {
    return (
      <Text category={isLarge ? 'b3' : 'b1'} weight="medium">
        {PRICE_ON_REQUEST}
      </Text>
    );
  }

  const full = price.full && (
    <Text category="b3" weight="regular" color="color-basic-60" style={styles.struck}>
      {inRupees(price.full)}
    </Text>
  );
  return (
    <View style={isLarge ? styles.row : styles.column}>
      {isLarge && full}
      {price.selling ? (
        <Text category={isLarge ? 'b2' : 'b1'} weight="bold">
          {inRupees(price.selling)}
          {price.off && (
            <Text category="b2" weight="regular" color="color-warning-700">
              {` (${price.off}% Off)`}
            </Text>
          )}
        </Text>
      ) : (
        <FreeTag />
      )}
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
