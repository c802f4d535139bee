import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { useGetPreviousRoute } from '@storefront/navigation/useGetPreviousRoute';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useLayoutEffect } from 'react';
import { RatingAndReviewForm } from './components/RatingAndReviewForm';
import { REVIEW_COPIES } from './copies';

type Props = NativeStackScreenProps<SharedRoutes, 'RatingAndReview'>;

/** Rates an order, then opens the chat with its store. */
export function RatingAndReviewScreen({ navigation, route }: Props) {
  const { orderId, storeId, defaultRating, orderKey } = route.params;
  const previous = useGetPreviousRoute();
  const { goBack, replace } = useScreenSteps();
  const [showToast] = useToast();

  useLayoutEffect(
    () =>
      navigation.setOptions({
        title: '',
        headerTitle: '',
        headerShadowVisible: true,
        gestureEnabled: navigation.canGoBack(),
      }),
    [navigation],
  );

  const goOn = () => {
    const isFromChat = previous?.name === 'ChatConversation';
    if (!isFromChat && replace('ChatConversation', { storeId })) return;
    if (!goBack()) showToast(REVIEW_COPIES.SENT);
  };
  return (
    <RatingAndReviewForm
      orderId={orderId}
      storeId={storeId}
      orderKey={orderKey}
      defaultRating={defaultRating}
      formSubmit={goOn}
    />
  );
}
