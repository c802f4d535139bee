import { useIsShown } from '@platform/useIsShown';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SET_USER_ACTION } from '@storefront/shell/app-state/appState';
import { useAppDispatch, useUserInfo } from '@storefront/shell/app-state/useAppState';
import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PROFILE_COPIES } from '../../copies';
import { SetName, type UserRecord } from '../../data/User';
import { ACCOUNT_EVENTS } from '../../events';

const SAVE_AFTER = 1000;

/** Saves a typed name once the shopper pauses or leaves the page; null means that nobody has edited it. */
export function useSaveName(typed: string | null, profile: UserRecord | null) {
  const dispatch = useAppDispatch();
  const shopper = useUserInfo();
  const [showToast] = useToast();
  const isShown = useIsShown();
  const unsaved = useRef<string>(null);
  const sending = useRef(Promise.resolve());
  const [userId] = useState(() => Session.getInstance().userId);
  // While a name waits or is being saved, the shopper may sign out, or another may sign in.
  const isSameShopper = () => Session.getInstance().userId === userId;

  const send = async (name: string) => {
    if (!isSameShopper()) return;
    Analytics.clickEvent({ category: ACCOUNT_EVENTS.CHANGE_NAME });
    try {
      await sendChange(SetName(name));
    } catch {
      if (isShown()) showToast(PROFILE_COPIES.NAME_FAILED);
      return;
    }
    if (!isSameShopper()) return;
    dispatch({ type: SET_USER_ACTION, payload: { ...shopper, ...profile, name } });
  };

  const save = useEffectEvent((name: string) => {
    unsaved.current = null;
    // Names are sent one after another, so that an earlier one can't reach the server last.
    sending.current = sending.current.then(() => send(name));
  });

  useEffect(() => {
    if (typed === null) return;
    unsaved.current = typed;
    const timer = setTimeout(() => save(typed), SAVE_AFTER);
    return () => clearTimeout(timer);
  }, [typed]);

  useEffect(
    () => () => {
      if (unsaved.current !== null) save(unsaved.current);
    },
    [],
  );
}
