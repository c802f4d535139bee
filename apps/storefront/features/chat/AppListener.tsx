import { ChatEvent, type ChatEventOf } from '@chat/state/ChatEvent';
import { useChatState } from '@chat/state/ChatStateContext';
import { isAppActive } from '@chat/state/isAppActive';
import { getMessageShortText } from '@chat/state/messages';
import { formatAvatarUrl } from '@chat/views/mediaUrls';
import { useNavigation } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { NotificationContext } from '@storefront/ui-kit/feedback/NotificationContext';
import { use, useEffect, useEffectEvent } from 'react';

/** Shows a banner for each message from a seller, unless a screen has marked it as handled. */
export function AppListener() {
  const navigation = useNavigation<StorefrontNavigation>();
  const { users, conversations } = useChatState();
  const { showNotification } = use(NotificationContext);

  const hear = useEffectEvent((event: ChatEventOf<'newMessage'>) => {
    if (event.handled || !isAppActive()) return;
    event.handled = true;
    const { message, conversationId, publisher } = event.value;
    const appEvent = AppEvent.dispatch(AppEventTypes.NEW_CHAT_MESSAGE, event.value);
    if (appEvent.handled) return;
    appEvent.handled = true;
    const sender = users[publisher];
    showNotification({
      title: sender?.name ? `Message from ${sender.name}` : 'New message',
      description: getMessageShortText(message),
      avatar: formatAvatarUrl(sender?.avatarUrl),
      onPress: () =>
        navigation.navigate('ChatConversation', {
          conversationId,
          storeId: conversations[conversationId]?.meta?.storeId,
        }),
    });
  });
  useEffect(() => ChatEvent.listen('newMessage', event => hear(event)), []);
  return null;
}
