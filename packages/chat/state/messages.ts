import { type ChatMessage, CustomMessageTypes, type MessageActions } from './ChatMessage';

type Typed = Pick<ChatMessage, 'type'>;

const OWN_TYPES = ['text', 'image', 'video', 'quote'];

export const isTextMessage = ({ type }: Typed) => type === 'text';
export const isImageMessage = ({ type }: Typed) => type === 'image';
export const isVideoMessage = ({ type }: Typed) => type === 'video';
export const isQuoteMessage = ({ type }: Typed) => type === 'quote';
export const isCustomMessage = ({ type }: Typed) => !OWN_TYPES.includes(type);

/** The text in a list for a message without a text. */
export const MESSAGE_SHORT_DESCRIPTION: Partial<Record<string, string>> = {
  [CustomMessageTypes.PRODUCT_SHARE]: 'Shared a product',
  [CustomMessageTypes.PRODUCT_ENQUIRE]: 'Enquired about a product',
  [CustomMessageTypes.IMAGE_ENQUIRE]: 'Sent a photo',
  [CustomMessageTypes.CUSTOM_PRODUCT_ENQUIRE]: 'Enquired about a product',
  [CustomMessageTypes.ORDER_UPDATE]: 'Order update',
};

/** The sender decides what is in a message, so its type is checked. */
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The message as one line. */
export function getMessageShortText({ type, payload }: Pick<ChatMessage, 'type' | 'payload'>): string {
  const text = textOf(payload.text);
  const displayText = textOf(payload.displayText);
  if (displayText) return displayText;
  switch (type) {
    case 'text':
    case 'quote':
      return text ?? '';
    case 'image':
      return text ?? 'Sent a photo';
    case 'video':
      return text ?? 'Sent a video';
    case CustomMessageTypes.COUPON:
      return text || 'Sent a coupon';
    default:
      return (
        text || (Object.hasOwn(MESSAGE_SHORT_DESCRIPTION, type) && MESSAGE_SHORT_DESCRIPTION[type]) || ''
      );
  }
}

/** The key of a message's day, by the phone's clock. Months count from 0. */
export function getMessageSectionKey({ timestamp }: Pick<ChatMessage, 'timestamp'>) {
  const date = new Date(timestamp);
  return `${date.getMonth()}/${date.getDate()}/${date.getFullYear()}`;
}

/**
 * Whether `uuid` added an action of this type to the message; with `byUser` false, whether anybody else did.
 */
export function hasMessageAction(
  actions: MessageActions | undefined,
  type: string,
  uuid: string,
  byUser = true,
) {
  const entries = Object.values(actions?.[type] ?? {}).flat();
  return entries.some(entry => (entry.uuid === uuid) === byUser);
}
