import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { useNavigation } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { ConsumerReturnOrderMessage } from '@storefront/ui-kit/component-package/ConsumerReturnOrderMessage';
import type { CustomMessage } from '../../data/CustomMessage';
import { SeenCard } from './SeenCard';

/** The shopper's return request, or the store's answer to it. */
export function ReturnOrderMessage({ message, conversationId, isPublisher }: CustomMessageProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const payload = message.payload as Partial<CustomMessage<'returnOrder'>['payload']>;
  const { storeId, orderId = '' } = payload;
  return (
    <SeenCard context={{ storeId, orderId, messageType: message.type, conversationId }}>
      <ConsumerReturnOrderMessage
        message={{ payload }}
        isPublisher={isPublisher}
        onPress={() => navigation.navigate('Order', { id: orderId })}
      />
    </SeenCard>
  );
}
