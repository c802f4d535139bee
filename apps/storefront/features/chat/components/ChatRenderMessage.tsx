import { ChatConversationMessageView } from '@chat/views/ChatConversationMessageView';
import type { MessageViewProps } from '@chat/views/ChatRenderContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CHAT_EVENTS } from '../events';
import { messageEvent } from '../logic/messageEvent';

type Read = Pick<MessageViewProps, 'conversationId' | 'message' | 'isPublisher'>;

const reportSeen = ({ conversationId, message, isPublisher }: Read) => {
  if (isPublisher) return;
  Analytics.impressionEvent({
    category: CHAT_EVENTS.SEEN,
    ...messageEvent({ conversationId, message }, 'seller'),
  });
};

/** The chat's own view of a message, which also reports when it is first seen. */
export const ChatRenderMessage = (props: MessageViewProps) => (
  <ChatConversationMessageView {...props} onMessageRead={reportSeen} />
);
