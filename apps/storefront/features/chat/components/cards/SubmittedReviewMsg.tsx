import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SubmittedReviewMessage } from '@storefront/ui-kit/component-package/SubmittedReviewMessage';
import { CHAT_EVENTS } from '../../events';
import { SeenCard } from './SeenCard';

type Review = {
  orderId?: string;
  storeId?: string;
  value?: number;
  description?: string;
  imageIds?: string[];
};

/** The shopper's review of an order. */
export function SubmittedReviewMsg({ message, conversationId }: CustomMessageProps) {
  const { orderId, storeId, value = 0, description, imageIds } = message.payload as Review;
  const context = { orderId, storeId, messageType: message.type, conversationId };
  return (
    <SeenCard context={context}>
      <SubmittedReviewMessage
        text={description}
        rating={value}
        imageId={imageIds?.[0]}
        handleReadMoreClick={isExpanded =>
          isExpanded && Analytics.clickEvent({ category: CHAT_EVENTS.READ_MORE, context })
        }
        onImageFullScreenView={() => Analytics.clickEvent({ category: CHAT_EVENTS.REVIEW_PHOTO, context })}
      />
    </SeenCard>
  );
}
