import { ANONYMOUS_USER, User } from '@storefront/features/account/data/User';
import { type Dispatch, useEffect } from 'react';
import { AppState } from 'react-native';
import { fetchNow, resetData } from '../dataCache/dataCache';
import { useCachedData } from '../dataCache/useCachedData';
import { Session } from '../Session';
import { type AppAction, type AppUser, SET_USER_ACTION } from './appState';

const ASK_AGAIN_AFTER = 15_000;

/**
 * A signed-in shopper whose profile didn't come: either the server has ended the session, or it couldn't be
 * reached, and then the shopper stays signed in and we ask again.
 */
export function useUnknownProfile(user: AppUser | null, dispatch: Dispatch<AppAction>) {
  const isUnknown = useCachedData(User())?.id === ANONYMOUS_USER.id;

  useEffect(() => {
    if (!user || !isUnknown) return;

    const followSession = () => {
      if (!Session.getInstance().isGuest()) return;
      dispatch({ type: SET_USER_ACTION, payload: null });
      // What was fetched so far is this shopper's.
      resetData();
    };
    const askAgain = () => {
      if (AppState.currentState !== 'background') fetchNow(User()).then(followSession);
    };

    followSession();
    const timer = setInterval(askAgain, ASK_AGAIN_AFTER);
    const subscription = AppState.addEventListener('change', askAgain);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [user, isUnknown, dispatch]);
}
