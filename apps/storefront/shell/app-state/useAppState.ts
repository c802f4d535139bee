import { type Dispatch, useContext } from 'react';
import { type AppAction, AppDispatchContext, type AppState, AppStateContext, type AppUser } from './appState';

export function useAppState(): AppState {
  const state = useContext(AppStateContext);
  if (!state) throw new Error('Missing app state context');
  return state;
}

export function useAppDispatch(): Dispatch<AppAction> {
  const dispatch = useContext(AppDispatchContext);
  if (!dispatch) throw new Error('Missing app dispatch context');
  return dispatch;
}

/** The signed-in shopper, or null. */
export function useUserInfo(): AppUser | null {
  return useAppState().user;
}

export function useSignedIn(): boolean {
  return useUserInfo() !== null;
}
