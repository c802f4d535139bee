import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useRatingAndReviewHook } from '@storefront/features/returns-reviews/data/useRatingAndReviewHook';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_COPIES } from '../events';

type Props = {
  orderId: string;
  orderStatus: string;
  /** The stars given; 0 without a rating. */
  rating: number;
  storeName: string;
  storeId: string;
};

const STARS = [1, 2, 3, 4, 5];

/** Asks for a rating of an order, or shows the shopper's. */
export function RatingContainer({ orderId, orderStatus: status, rating, storeName, storeId }: Props) {
  const { ratingAndReviewNavigtaionHandler } = useRatingAndReviewHook({ orderId, storeId });
  const eventOf = (stars: number) => ({
    category: ANALYTICS_COPIES.PAST_ORDER_RATING,
    label: orderId,
    context: { rating: stars, status },
  });
  useOnMount(() => Analytics.impressionEvent(eventOf(rating)));

  if (rating > 0) {
    return (
      <View style={styles.rated} accessible accessibilityLabel={`You rated: ${rating} of 5`}>
        <Text category="b3" color="color-basic-60">
          You rated:
        </Text>
        {STARS.map(star => (
          <SvgIcon
            key={star}
            icon={star <= rating ? 'StarFilled' : 'Star'}
            color={star <= rating ? 'color-warning-400' : 'color-basic-15'}
          />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.question}>
      <Text category="b3" color="color-basic-60" style={styles.text}>
        {`How was the order from ${storeName}?`}
      </Text>
      <View style={styles.stars}>
        {STARS.map(star => (
          <SvgIcon
            key={star}
            icon="StarFilled"
            width={32}
            height={32}
            color="color-basic-15"
            accessibilityLabel={`${star} of 5 stars`}
            hitSlop={6}
            onPress={() => {
              Analytics.clickEvent(eventOf(star));
              ratingAndReviewNavigtaionHandler(star);
            }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rated: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  question: { alignItems: 'center', gap: 12 },
  text: { textAlign: 'center' },
  stars: { flexDirection: 'row', gap: 12 },
});
