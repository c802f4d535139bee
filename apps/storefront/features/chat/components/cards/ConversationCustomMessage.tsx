import { CustomMessageTypes } from '@chat/state/ChatMessage';
import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import type { ComponentType } from 'react';
import { CouponWithTextMessage } from './CouponWithTextMessage';
import { CustomProductEnquireMessage } from './CustomProductEnquireMessage';
import { EnquireConfirmMessage } from './EnquireConfirmMessage';
import { ImageEnquireMessage } from './ImageEnquireMessage';
import { InitiatedReviewMessage } from './InitiatedReviewMessage';
import { OrderUpdateMessage } from './OrderUpdateMessage';
import { ProductEnquireMessage } from './ProductEnquireMessage';
import { ProductShareMessage } from './ProductShareMessage';
import { ReturnOrderMessage } from './ReturnOrderMessage';
import { SubmittedReviewMsg } from './SubmittedReviewMsg';
import { ViewStoryMessage } from './ViewStoryMessage';

const CARDS: Readonly<Record<string, ComponentType<CustomMessageProps>>> = {
  [CustomMessageTypes.PRODUCT_SHARE]: ProductShareMessage,
  [CustomMessageTypes.PRODUCT_ENQUIRE]: ProductEnquireMessage,
  [CustomMessageTypes.IMAGE_ENQUIRE]: ImageEnquireMessage,
  [CustomMessageTypes.CUSTOM_PRODUCT_ENQUIRE]: CustomProductEnquireMessage,
  [CustomMessageTypes.ORDER_UPDATE]: OrderUpdateMessage,
  [CustomMessageTypes.INITIATE_REVIEW]: InitiatedReviewMessage,
  [CustomMessageTypes.SUBMITTED_REVIEW]: SubmittedReviewMsg,
  [CustomMessageTypes.VIEW_STORY]: ViewStoryMessage,
  [CustomMessageTypes.COUPON]: CouponWithTextMessage,
  [CustomMessageTypes.RETURN_ORDER]: ReturnOrderMessage,
  [CustomMessageTypes.ENQUIRE_CONFIRM]: EnquireConfirmMessage,
};

/** The card of a message type that the storefront adds to the chat's own; nothing for an unknown type. */
export function ConversationCustomMessage(props: CustomMessageProps) {
  const { type } = props.message;
  const Card = Object.hasOwn(CARDS, type) ? CARDS[type] : undefined;
  if (!Card) return null;
  return (
    // The sender decides what is in a message, and a broken one must not close the conversation.
    <ResetErrorBoundary renderFailure={() => null}>
      <Card {...props} />
    </ResetErrorBoundary>
  );
}
