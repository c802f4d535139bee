import { type ReactNode, useLayoutEffect, useReducer } from 'react';
import { Session } from '../Session';
import { followSession } from '../shopperSession';
import { AppDispatchContext, AppStateContext, appStateReducer, SET_USER_ACTION, toAppUser } from './appState';

/** The session's shopper. The session is loaded before the app's state is created. */
function shopperOfSession() {
  const session = Session.getInstance();
  if (session.isGuest()) return null;
  return toAppUser({ id: session.userId, name: session.userName ?? '', token: session.token ?? '' });
}

export function AppStateContainer({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(appStateReducer, null, () => ({ user: shopperOfSession() }));

  useLayoutEffect(() => {
    // The session may have ended during the first drawing.
    if (Session.getInstance().isGuest()) dispatch({ type: SET_USER_ACTION, payload: null });
    return followSession(payload => dispatch({ type: SET_USER_ACTION, payload }));
  }, []);

  return (
    <AppDispatchContext.Provider value={dispatch}>
      <AppStateContext.Provider value={state}>{children}</AppStateContext.Provider>
    </AppDispatchContext.Provider>
  );
}
