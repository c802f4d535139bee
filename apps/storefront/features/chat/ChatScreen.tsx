import { ChatConversationScreen, type ChatEvent, ScreenLoader, useChatState } from '@chat/index';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ThemeProvider } from '@storefront/design/theme/ThemeProvider';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { startChat } from '@storefront/shell/chat/ChatProvider';
import { followSession } from '@storefront/shell/shopperSession';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { type ComponentProps, type RefObject, useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { useCreateChatConversation } from './data/useCreateChatConversation';
import { RenderContextProvider } from './RenderContextProvider';

type NewMessage = Parameters<Parameters<typeof ChatEvent.listen<'newMessage'>>[1]>[0]['value'];

type Props = NativeStackScreenProps<SharedRoutes, 'ChatConversation'>;

const countUp = (count: number) => count + 1;

/** One conversation with a store, in that store's colour. */
export function ChatScreen(props: Props) {
  const [attempt, tryAgain] = useReducer(countUp, 0);
  // Outlives the loader that shows while a guest who logs in gets a conversation of their own.
  const draft = useRef('');
  return <Conversation key={attempt} {...props} draft={draft} tryAgain={tryAgain} />;
}

type ConversationProps = Props & { draft: RefObject<string>; tryAgain: () => void };

function Conversation({ navigation, route, draft, tryAgain }: ConversationProps) {
  const { type: outerTheme, value: theme } = useTheme();
  const store = useStoreInfo(false);
  const { conversationId: given, storeId = store?.storeId } = route.params ?? {};
  const { conversationId } = useCreateChatConversation({ conversationId: given, storeId });
  const { storeBrandColor: brandColor, storeId: metStoreId } =
    useChatState().conversations[conversationId ?? '']?.meta ?? {};
  const ownTheme = useApplyStoreTheme((brandColor && conversationId) || '', brandColor?.replace(/^#?/, '#'));
  useEffect(startChat, []);

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerShadowVisible: true,
        gestureEnabled: navigation.canGoBack(),
      }),
    [navigation],
  );
  // After a login or logout, the new shopper has another conversation with the store.
  useEffect(() => {
    if (!given || !metStoreId) return;
    return followSession(() => navigation.setParams({ conversationId: undefined, storeId: metStoreId }));
  }, [given, metStoreId, navigation]);
  // Messages of this conversation need no banner, even while another screen lies above.
  useEffect(
    () =>
      AppEvent.listen<NewMessage>(AppEventTypes.NEW_CHAT_MESSAGE, event => {
        if (event.value.conversationId === conversationId) event.handled = true;
      }),
    [conversationId],
  );

  return (
    <RenderContextProvider>
      <ThemeProvider theme={brandColor ? ownTheme : outerTheme}>
        {conversationId ? (
          <ChatConversationScreen
            conversationId={conversationId}
            draft={draft}
            navigation={navigation as ComponentProps<typeof ChatConversationScreen>['navigation']}
          />
        ) : conversationId === '' ? (
          <GenericErrorView onRetry={tryAgain} />
        ) : (
          <ScreenLoader style={{ backgroundColor: theme['color-basic-5'] }} />
        )}
      </ThemeProvider>
    </RenderContextProvider>
  );
}
