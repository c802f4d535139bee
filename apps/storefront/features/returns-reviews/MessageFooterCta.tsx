import { type ChatMessage, CustomMessageTypes } from '@chat/state/ChatMessage';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { StarRating } from '@storefront/ui-kit/widgets/StarRating';
import { StyleSheet } from 'react-native';
import { useRatingAndReviewHook } from './data/useRatingAndReviewHook';
import { REVIEW_EVENTS } from './events';

type Props = { message: ChatMessage; conversationId: string };

/** The part below a chat message: the stars, if the message asks for a rating. */
export const MessageFooterCta = (props: Props) =>
  props.message.type === CustomMessageTypes.INITIATE_REVIEW ? (
    <InitiatedReviewMessageFooterCta {...props} />
  ) : null;

function InitiatedReviewMessageFooterCta({ message, conversationId }: Props) {
  const { orderId, storeId } = message.payload as { orderId: string; storeId: string };
  const { ratingAndReviewNavigtaionHandler } = useRatingAndReviewHook({ orderId, storeId });

  const rate = (ratingStars: number) => {
    Analytics.clickEvent({
      category: REVIEW_EVENTS.CHAT_STARS,
      context: { storeId, orderId, messageType: message.type, conversationId, ratingStars },
    });
    ratingAndReviewNavigtaionHandler(ratingStars);
  };
  return <StarRating starColor="color-primary" onPress={rate} style={styles.stars} />;
}

const styles = StyleSheet.create({ stars: { marginTop: 8 } });
