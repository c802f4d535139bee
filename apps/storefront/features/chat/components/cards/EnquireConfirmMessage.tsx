import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Text } from '@storefront/design/text/Text';
import { TEMPLATE_MSG } from '../../copies';

/** Confirms that the store has received the shopper's request. */
export function EnquireConfirmMessage({ message }: CustomMessageProps) {
  const { storeSlug } = message.payload;
  if (!storeSlug) return null;
  return <Text category="b1">{TEMPLATE_MSG.replace('{0}', () => String(storeSlug))}</Text>;
}
