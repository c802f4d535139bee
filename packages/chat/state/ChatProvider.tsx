import type { ChatSdk } from '@chat/client/ChatSdk';
import type { LocalChatService } from '@chat/client/LocalChatService';
import { toTimetoken } from '@chat/client/toTimetoken';
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { type ChatFailure, ChatSdkProvider, useChatUserId } from './ChatSdkContext';
import { ChatServiceContextProvider } from './ChatServiceContext';
import { ChatStateProvider, useChatDispatch } from './ChatStateContext';
import { logDebug } from './log';
import { useChatStateHandler } from './useChatStateHandler';
import { useOnMessageNotification } from './useOnMessageNotification';

type Props = {
  /** The launched client; null while there is none. */
  sdk: ChatSdk | null;
  /** What `useInitializeChatSdk` has told of last. */
  failure?: ChatFailure | null;
  /** What the phone keeps for the signed-in user. */
  service?: LocalChatService | null;
  children: ReactNode;
};

/** The chat of an app: everything that reads it stands below. */
export function ChatProvider({ sdk, failure, service = null, children }: Props) {
  return (
    <ChatSdkProvider sdk={sdk} failure={failure}>
      <ChatServiceContextProvider value={service}>
        <ChatStateProvider>
          <ChatConnectionHandler sdk={sdk}>{children}</ChatConnectionHandler>
        </ChatStateProvider>
      </ChatServiceContextProvider>
    </ChatSdkProvider>
  );
}

function ChatConnectionHandler({ sdk, children }: Pick<Props, 'sdk' | 'children'>) {
  const dispatch = useChatDispatch();
  const own = useChatUserId();
  const previous = useRef(own);
  useChatStateHandler();
  useOnMessageNotification();

  /** Takes the connection down in the background, and goes on later from where it was left. */
  useEffect(() => {
    if (!sdk) return;
    let left: { conversationIds: string[]; timetoken: string } | undefined;
    const follow = (state: AppStateStatus) => {
      const isHere = state === 'active' || state === 'inactive';
      if (isHere && left) {
        logDebug('Reconnecting chat');
        sdk.reconnect();
        sdk.subscribe(left);
        left = undefined;
      } else if (!isHere && !left) {
        logDebug('Disconnecting chat');
        left = {
          conversationIds: sdk.getSubscribedConversations(),
          // The network may have gone before the app did.
          timetoken: sdk.getLastContact() ?? toTimetoken(Date.now()),
        };
        sdk.disconnect();
        sdk.unsubscribeAll();
      }
    };
    // The app may have left the screen while the chat was launched.
    if (AppState.currentState === 'background') follow('background');
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, [sdk]);

  // The next user must not see a moment of the last one's; a guest who signs in has other conversations, too.
  useLayoutEffect(() => {
    if (previous.current && previous.current !== own) {
      sdk?.unsubscribeAll();
      dispatch({ type: 'RESET' });
    }
    previous.current = own;
  }, [sdk, own, dispatch]);

  return children;
}
