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
  /** The latest failure from `useInitializeChatSdk`. */
  failure?: ChatFailure | null;
  /** The phone's copy of the signed-in user's chat. */
  service?: LocalChatService | null;
  children: ReactNode;
};

/** An app's chat. Everything that uses it must be below. */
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

  /** Disconnects in the background, and resumes later from the same point. */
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
          // The last contact, as the network may have failed before the app left the screen.
          timetoken: sdk.getLastContact() ?? toTimetoken(Date.now()),
        };
        sdk.disconnect();
        sdk.unsubscribeAll();
      }
    };
    // The app may have gone to the background during the launch.
    if (AppState.currentState === 'background') follow('background');
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, [sdk]);

  // In a layout effect, so that the next user never sees the last one's conversations. A guest who signs in
  // gets other ones, too.
  useLayoutEffect(() => {
    if (previous.current && previous.current !== own) {
      sdk?.unsubscribeAll();
      dispatch({ type: 'RESET' });
    }
    previous.current = own;
  }, [sdk, own, dispatch]);

  return children;
}
