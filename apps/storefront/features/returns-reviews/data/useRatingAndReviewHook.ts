import { useNavigation } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';

type Rated = { orderId: string; storeId: string; orderKey?: string };

/** The way into rating an order: its page opens with the stars that were pressed. */
export function useRatingAndReviewHook({ orderId, storeId, orderKey }: Rated) {
  const navigation = useNavigation<StorefrontNavigation>();
  return {
    ratingAndReviewNavigtaionHandler: (defaultRating: number) =>
      navigation.navigate('RatingAndReview', { orderId, defaultRating, storeId, orderKey }),
  };
}
