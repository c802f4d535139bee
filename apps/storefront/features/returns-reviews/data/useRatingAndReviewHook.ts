import { useNavigation } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { ratingAndReviewDialog } from './ratingAndReviewDialog';

type Rated = { orderId: string; storeId: string; orderKey?: string };

/**
 * Starts the rating of an order with the pressed stars: on its own page, or in a dialog on a wide web page.
 */
export function useRatingAndReviewHook({ orderId, storeId, orderKey }: Rated) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isDesktopWeb = useIsDesktopWeb();
  const openDialog = useOpenDialog(ratingAndReviewDialog);
  return {
    ratingAndReviewNavigtaionHandler(stars: number) {
      if (!isDesktopWeb)
        navigation.navigate('RatingAndReview', { orderId, defaultRating: stars, storeId, orderKey });
      else if (orderId) openDialog({ orderId, storeId, orderKey, ratingCount: stars });
    },
  };
}
