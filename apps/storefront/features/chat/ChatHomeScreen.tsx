import { ChatContextContainer, ChatConversationListScreen } from '@chat/index';
import { StackActions, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { MainHeader } from '@storefront/features/home/MainHeader';
import { useBottomBarOperations } from '@storefront/navigation/main-tabs/BottomBarScrollContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { startChat } from '@storefront/shell/chat/ChatProvider';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChatEmptyScreen } from './components/ChatEmptyScreen';
import { InstrumentationContextProvider } from './InstrumentationContextProvider';
import { RenderContextProvider } from './RenderContextProvider';

const header = () => <MainHeader />;

/** The shopper's conversations with sellers. */
export function ChatHomeScreen() {
  const navigation = useNavigation<StorefrontNavigation>();
  useLayoutEffect(() => navigation.setOptions({ header, headerShown: true }), [navigation]);

  return (
    <ChatContextContainer>
      <RenderContextProvider>
        <InstrumentationContextProvider>
          <ChatHome />
        </InstrumentationContextProvider>
      </RenderContextProvider>
    </ChatContextContainer>
  );
}

function ChatHome() {
  const navigation = useNavigation<StorefrontNavigation>();
  const { name } = useRoute();
  const { value: theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { setScreenContext, setScrollPos, resetPageScroll } = useBottomBarOperations();
  const isSignedIn = useSignedIn();

  useEffect(startChat, []);
  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) navigation.dispatch(StackActions.replace('Auth', { screen: 'Login' }));
    }, [isSignedIn, navigation]),
  );
  useFocusEffect(
    useCallback(() => {
      setScreenContext('Chat');
      return resetPageScroll;
    }, [setScreenContext, resetPageScroll]),
  );

  if (!isSignedIn) return null;
  return (
    <View style={{ flex: 1, backgroundColor: theme['color-background-primary'] }}>
      <ChatConversationListScreen
        ListEmptyComponent={
          <ChatEmptyScreen onCtaPress={() => navigation.canGoBack() && navigation.goBack()} />
        }
        onConversationPress={({ id, meta }) =>
          navigation.navigate('ChatConversation', { conversationId: id, storeId: meta?.storeId })
        }
        onScroll={({ nativeEvent }) => setScrollPos(nativeEvent.contentOffset.y, name)}
        style={{ paddingBottom: bottom + SpacingValue['space-medium'] }}
        iconSize={18}
      />
    </View>
  );
}
