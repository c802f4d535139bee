import { ChatConversationScreen, ScreenLoader, useChatState } from '@chat/index';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ThemeProvider } from '@storefront/design/theme/ThemeProvider';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { startChat } from '@storefront/shell/chat/ChatProvider';
import { useEffect } from 'react';
import { useCreateChatConversation } from './data/useCreateChatConversation';
import { RenderContextProvider } from './RenderContextProvider';

/** One conversation with a store, in that store's colour. */
export function ChatScreen({ navigation, route }: NativeStackScreenProps<SharedRoutes, 'ChatConversation'>) {
  const { value: theme } = useTheme();
  const store = useStoreInfo(false);
  const { conversationId: given, storeId = store?.storeId } = route.params ?? {};
  const { conversationId } = useCreateChatConversation({ conversationId: given, storeId });
  const { storeBrandColor } = useChatState().conversations[conversationId ?? '']?.meta ?? {};
  const storeTheme = useApplyStoreTheme((storeBrandColor && conversationId) || '', storeBrandColor);
  useEffect(startChat, []);

  return (
    <RenderContextProvider>
      <ThemeProvider theme={storeTheme}>
        {conversationId ? (
          <ChatConversationScreen conversationId={conversationId} navigation={navigation} />
        ) : (
          <ScreenLoader style={{ backgroundColor: theme['color-basic-5'] }} />
        )}
      </ThemeProvider>
    </RenderContextProvider>
  );
}
