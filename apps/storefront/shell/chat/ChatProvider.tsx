import type { ChatSdk } from '@chat/client/ChatSdk';
import { LocalChatService } from '@chat/client/LocalChatService';
import { useInitializeChatSdk } from '@chat/client/useInitializeChatSdk';
import { forgetUsers } from '@chat/client/userRecord';
import { chatContexts } from '@chat/contexts';
import { ChatProvider as PackageProvider } from '@chat/state/ChatProvider';
import { type ChatFailure, useUserIdOf } from '@chat/state/ChatSdkContext';
import { platformOS } from '@platform/platformOS';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { AppConfig } from '../AppConfig';
import { useUserInfo } from '../app-state/useAppState';
import { contexts } from '../createContext';
import { Device } from '../Device';
import { getPushNotificationToken } from '../host/getPushNotificationToken';
import { Logger } from '../Logger';
import { Session } from '../Session';
import { endsWithSession } from '../shopperSession';

for (const context of chatContexts) contexts.add(context);

endsWithSession(() => forgetUsers().catch(Logger.recordError));

const CONFIG = {
  publishKey: AppConfig.PUBNUB_PUBLISH_KEY,
  subscribeKey: AppConfig.PUBNUB_SUBSCRIBE_KEY,
  origin: AppConfig.PUBNUB_ORIGIN,
  serverUrl: AppConfig.CHAT_SERVICE_HOST,
  logVerbosity: false,
  userMode: 'customer',
};

const GUEST = '0';
/** In ms; by then the first screen has its pictures. */
const AFTER_START = 3000;

let begin = () => {};

/** Starts the chat at once. Otherwise it starts a moment after the app. */
export const startChat = () => begin();

/** Runs the chat of the shopper or guest for the whole app. */
export function ChatProvider({ children }: { children: ReactNode }) {
  const [isWanted, setIsWanted] = useState(false);
  const userId = useUserInfo()?.id ?? GUEST;
  /** Whose chat it is. */
  const [owner, setOwner] = useState(userId);
  const [failure, setFailure] = useState<ChatFailure | null>(null);
  const credentials = useCredentials();

  useEffect(() => {
    begin = () => setIsWanted(true);
    const timer = setTimeout(begin, AFTER_START);
    return () => clearTimeout(timer);
  }, []);

  // A guest's chat continues for the shopper who signs in; a shopper's ends with the session.
  const isOver = owner !== GUEST && owner !== userId;
  const onError = (error: unknown, tryAgain: () => void) =>
    setFailure({
      error,
      retry() {
        setFailure(null);
        tryAgain();
      },
    });
  const sdk = useInitializeChatSdk({ ...CONFIG, onError }, isWanted && !isOver ? credentials : null);
  // Clears the failure once the launch has succeeded, so that it doesn't show again at the next launch.
  if (sdk && failure) setFailure(null);
  // A running client is still the guest's until it is launched for the shopper who has signed in.
  const chatUserId = useUserIdOf(sdk);
  const current = sdk ? chatUserId : userId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the session may be ahead of the client
  useEffect(() => setOwner(userId), [current]);
  usePushes(sdk, userId, chatUserId);

  const service = useMemo(() => (owner === GUEST ? null : new LocalChatService(owner)), [owner]);
  return (
    <PackageProvider sdk={sdk} failure={failure} service={service}>
      {children}
    </PackageProvider>
  );
}

/** The session's values as headers; the same object until one of them changes. */
function useCredentials() {
  const { tid, sid, token } = Session.getInstance();
  const { deviceId } = Device.getInstance();
  return useMemo(() => {
    const given = Object.entries({ tid, sid, token, deviceId }).filter(([, value]) => value?.trim());
    return given.length ? (Object.fromEntries(given) as Record<string, string>) : null;
  }, [tid, sid, token, deviceId]);
}

/** Has the shopper's messages pushed to this phone while the shopper is signed in. */
function usePushes(sdk: ChatSdk | null, userId: string, chatUserId: string | null) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the chat learns a little later who has signed in
  useEffect(() => {
    const session = Session.getInstance();
    if (!sdk || userId === GUEST || session.isGuest()) return;
    let token = '';

    async function register(client: ChatSdk) {
      token = await getPushNotificationToken(userId);
      const storeId = session.storeId ?? '';
      await client.registerDeviceForPushNotifications({
        token,
        userType: 'customer',
        os: platformOS,
        storeId,
      });
    }
    register(sdk).catch(Logger.recordError);

    return () => {
      const isStillHere = !session.isGuest() && session.userId === userId;
      if (token && !isStillHere)
        sdk.unregisterDeviceForPushNotifications({ token }).catch(Logger.recordError);
    };
  }, [sdk, userId, chatUserId]);
}
