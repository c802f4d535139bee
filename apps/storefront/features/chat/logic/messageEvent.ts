import type { PreparedMessage } from '@chat/state/ChatMessage';

type Sent = { conversationId: string; message: Pick<PreparedMessage, 'id' | 'type' | 'timestamp'> };

/** A message's fields in analytics. */
export const messageEvent = ({ conversationId, message }: Sent, initiatedBy: 'customer' | 'seller') => ({
  label: `conversationId: ${conversationId}, messageId: ${message.id}, initiatedBy: ${initiatedBy}`,
  context: `timestamp: ${message.timestamp}, messageType: ${message.type}`,
});
