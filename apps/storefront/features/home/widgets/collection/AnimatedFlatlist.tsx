import { WidgetAnimator } from '@storefront/ui-kit/widgets/WidgetAnimator';
import { memo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { CollectionCard, type CollectionCardRecord } from './CollectionCard';
import { calculateCollectionCardLeftMargin, getCollectionCardWidth } from './collectionLayout';

type Props = {
  widgetId: string;
  data: readonly CollectionCardRecord[];
  isLTR?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row of pictures that scrolls by itself without end. */
export const AnimatedFlatlist = memo(function AnimatedFlatlist({ widgetId, data, isLTR, style }: Props) {
  const { width } = useWindowDimensions();
  if (!data.length) return null;
  return (
    <View style={[styles.row, style]}>
      <WidgetAnimator speed={160} dividerWidth={8} isLTR={isLTR} widgetId={widgetId}>
        <View style={styles.cards}>
          {data.map((card, index) => (
            <CollectionCard
              // biome-ignore lint/suspicious/noArrayIndexKey: a card may stand here twice
              key={index}
              cardInfo={card}
              cardWidth={getCollectionCardWidth(width)}
              style={{ marginLeft: calculateCollectionCardLeftMargin(index) }}
            />
          ))}
        </View>
      </WidgetAnimator>
    </View>
  );
});

const styles = StyleSheet.create({
  // Cancels the card's padding, so that the row reaches its edges.
  row: { marginHorizontal: -16 },
  cards: { flexDirection: 'row' },
});
