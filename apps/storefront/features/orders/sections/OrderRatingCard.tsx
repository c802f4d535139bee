import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Text } from '@storefront/design/text/Text';
import { useRatingAndReviewHook } from '@storefront/features/returns-reviews/data/useRatingAndReviewHook';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ORDER_EVENTS } from '../events';

type Direction = 'row' | 'column';

type Props = {
  rated: boolean;
  /** The number of stars; 0 without a rating. */
  value: number;
  isStoreEnabled: boolean;
  orderId: string;
  storeId: string;
  orderKey?: string;
  style?: StyleProp<ViewStyle>;
  lgDirection?: Direction;
  defaultDirection?: Direction;
};

const ORDER_RATING = { RATED: 'Your rating for this order', NOT_RATED: 'How was the order?' };
const STARS = [1, 2, 3, 4, 5];

/** Asks for a rating, or shows the given one; a closed store gets no new ratings. */
export function OrderRatingCard({
  rated,
  value,
  isStoreEnabled,
  orderId,
  storeId,
  orderKey,
  style,
  lgDirection = 'row',
  defaultDirection = 'column',
}: Props) {
  const { ratingAndReviewNavigtaionHandler } = useRatingAndReviewHook({ orderId, storeId, orderKey });
  const flexDirection = useSelectScreen({ lg: lgDirection, default: defaultDirection });
  const gap = useSelectScreen({ lg: 8, default: 16 });
  const event = {
    category: ORDER_EVENTS.RATING,
    context: `orderId: ${orderId}, ratingAdded: ${rated}, ratingValue: ${value}`,
  };
  const tellSeen = useEffectEvent(() => Analytics.impressionEvent(event));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each order
  useEffect(() => tellSeen(), [orderId]);

  if (!isStoreEnabled && !rated) return null;
  return (
    <View style={[styles.card, { flexDirection }, style]}>
      <Text category="b2" color="color-warning-800">
        {rated ? ORDER_RATING.RATED : ORDER_RATING.NOT_RATED}
      </Text>
      <View
        style={[styles.stars, { gap }]}
        {...(rated && { accessible: true, accessibilityLabel: `${value} of 5 stars` })}
      >
        {STARS.map(star =>
          rated ? (
            <SvgIcon
              key={star}
              icon={value > star - 1 ? 'StarFilled' : 'Star'}
              color={value > star - 1 ? 'color-warning' : 'color-basic-30'}
            />
          ) : (
            <SvgIcon
              key={star}
              icon="Star"
              color="color-warning-500"
              accessibilityLabel={`${star} of 5 stars`}
              hitSlop={8}
              onPress={() => {
                Analytics.clickEvent(event);
                ratingAndReviewNavigtaionHandler(star);
              }}
            />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  stars: { flexDirection: 'row' },
});
