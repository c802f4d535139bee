import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { useGetPreviousRoute } from '@storefront/navigation/useGetPreviousRoute';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { useLayoutEffect } from 'react';
import { RatingAndReviewForm } from './components/RatingAndReviewForm';

type Props = NativeStackScreenProps<SharedRoutes, 'RatingAndReview'>;

/** Rates an order, and leads on to the chat with its store. */
export function RatingAndReviewScreen({ navigation, route }: Props) {
  const { orderId, storeId, defaultRating, orderKey } = route.params;
  const previous = useGetPreviousRoute();
  const { goBack, replace } = useScreenSteps();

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
    if (previous?.name === 'ChatConversation') goBack();
    else replace('ChatConversation', { storeId });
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
