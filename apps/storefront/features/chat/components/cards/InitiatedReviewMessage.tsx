import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Logger } from '@storefront/shell/Logger';
import { InitiatedReviewMessage as Card } from '@storefront/ui-kit/component-package/InitiatedReviewMessage';
import { SeenCard } from './SeenCard';

const PICTURE_SIZE = 56;

type Request = { orderId?: string; storeId?: string; description?: string; imageIds?: string[] };

/** The store's request for a review; the stars are in the message's footer. */
export function InitiatedReviewMessage({ message, conversationId }: CustomMessageProps) {
  const payload = message.payload as Request;
  const { orderId, storeId, imageIds } = payload;
  return (
    <SeenCard context={{ orderId, storeId, messageType: message.type, conversationId }}>
      <Card
        message={{ payload }}
        imageIds={imageIds}
        imageSize={PICTURE_SIZE}
        onError={() => Logger.recordError(new Error(`No picture for the review of order ${orderId}`))}
      />
    </SeenCard>
  );
}
