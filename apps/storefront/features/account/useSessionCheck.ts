import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { Session } from '@storefront/shell/Session';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { ANONYMOUS_USER, User } from './data/User';

const ASK_AGAIN_AFTER = 15_000;

/** The answer ends a session that the server no longer knows. */
function askForProfile() {
  if (!Session.getInstance().isGuest()) fetchNow(User());
}

const askInFront = (isActive: boolean) => {
  if (isActive) askForProfile();
};

/** Finds out whether the shopper is still signed in. */
export function useSessionCheck() {
  // A service refused a request: either the session has ended, or this shopper may not do that.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = AppEvent.listen(AppEventTypes.LOGOUT, () => {
      clearTimeout(timer);
      // In a later turn, as the refused request may be the profile's own, and several refusals may come
      // together.
      timer = setTimeout(askForProfile, 0);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);

  // The session may have ended while another app was in front. Not every service refuses its requests then.
  useAppStateListener(askInFront);

  // Without a profile the shopper stays signed in, and the app asks until the server answers.
  const isUnknown = useCachedData(User())?.id === ANONYMOUS_USER.id;
  useEffect(() => {
    if (!isUnknown) return;
    const timer = setInterval(() => askInFront(AppState.currentState !== 'background'), ASK_AGAIN_AFTER);
    return () => clearInterval(timer);
  }, [isUnknown]);
}
