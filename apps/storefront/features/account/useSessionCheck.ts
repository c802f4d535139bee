import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { Session } from '@storefront/shell/Session';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { ANONYMOUS_USER, User } from './data/User';

const ASK_AGAIN_AFTER = 15_000;

/** The profile's answer ends a session that the server no longer knows. */
function askForProfile() {
  if (!Session.getInstance().isGuest()) fetchNow(User());
}

/** Finds out whether the shopper is still signed in, where an answer of a service leaves that open. */
export function useSessionCheck() {
  // A service has refused the session, or only something that this shopper may not do.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = AppEvent.listen(AppEventTypes.LOGOUT, () => {
      clearTimeout(timer);
      // Not at once: the refusal may be the profile's own, and several may come together.
      timer = setTimeout(askForProfile, 0);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);

  // The profile couldn't be had: the shopper stays signed in, and we ask until the server answers.
  const isUnknown = useCachedData(User())?.id === ANONYMOUS_USER.id;
  useEffect(() => {
    if (!isUnknown) return;
    const askAgain = () => {
      if (AppState.currentState !== 'background') askForProfile();
    };
    const timer = setInterval(askAgain, ASK_AGAIN_AFTER);
    const subscription = AppState.addEventListener('change', askAgain);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [isUnknown]);
}
