import { type ReactNode, useReducer } from 'react';
import { Session } from '../Session';
import { AppDispatchContext, AppStateContext, appStateReducer, toAppUser } from './appState';
import { useUnknownProfile } from './useUnknownProfile';

/** The shopper whom the session names; it is loaded before the app's state is set up. */
function shopperOfSession() {
  const session = Session.getInstance();
  if (session.isGuest()) return null;
  return toAppUser({ id: session.userId, name: session.userName ?? '', token: session.token ?? '' });
}

export function AppStateContainer({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(appStateReducer, null, () => ({ user: shopperOfSession() }));
  useUnknownProfile(state.user, dispatch);

  return (
    <AppDispatchContext.Provider value={dispatch}>
      <AppStateContext.Provider value={state}>{children}</AppStateContext.Provider>
    </AppDispatchContext.Provider>
  );
}
