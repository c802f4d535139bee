import { logError } from '@chat/state/log';
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { ChatConfig, ChatSdk } from './ChatSdk';
import type { ChatCredentials } from './ChatServer';

type Config = ChatConfig & {
  /** Called when several tries in a row have failed. `tryAgain` skips the pause before the next ones. */
  onError?: (error: unknown, tryAgain: () => void) => void;
};

const TRIES = 4;
const PAUSE_AFTER_ABORT = 500;
const FIRST_REST = 5000;
const LONGEST_REST = 300_000;

const wasAborted = (error: unknown) => (error as Partial<Error>)?.message === 'Aborted';

/**
 * Launches the chat with the user's credentials, again when they change, and stops it when there are none.
 * Returns the client once it is launched. The client's code and library are only loaded then.
 */
export function useInitializeChatSdk({ onError, ...config }: Config, credentials: ChatCredentials | null) {
  const [sdk, setSdk] = useState<ChatSdk | null>(null);
  const client = useRef<ChatSdk>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the configuration is an app's for good
  useEffect(() => {
    if (!credentials) {
      client.current?.stop();
      client.current = undefined;
      setSdk(null);
      return;
    }

    let isCurrent = true;
    let isResting = false;
    let rest = FIRST_REST;
    let timer: ReturnType<typeof setTimeout>;

    async function launch(tries = 1) {
      isResting = false;
      try {
        const { ChatSdk } = await import('./ChatSdk');
        if (!isCurrent || !credentials) return;
        client.current ??= new ChatSdk(config);
        await client.current.initialize(credentials);
        if (isCurrent) setSdk(client.current);
      } catch (error) {
        if (!isCurrent) return;
        if (wasAborted(error)) {
          timer = setTimeout(() => launch(tries), PAUSE_AFTER_ABORT);
        } else if (tries < TRIES) {
          launch(tries + 1);
        } else {
          logError(error);
          onError?.(error, stopResting);
          isResting = true;
          timer = setTimeout(() => launch(), rest);
          rest = Math.min(2 * rest, LONGEST_REST);
        }
      }
    }

    function stopResting() {
      if (!isCurrent || !isResting) return;
      clearTimeout(timer);
      launch();
    }

    launch();
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') stopResting();
    });
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      subscription.remove();
    };
  }, [credentials]);

  useEffect(
    () => () => {
      client.current?.stop();
      client.current = undefined;
    },
    [],
  );

  return sdk;
}
