import type { Dispatch } from 'react';
import { createContext } from '../createContext';

export type AppUser = {
  id: string;
  name?: string;
  email?: string;
  mobile?: string;
  token?: string;
};

export type AppState = { user: AppUser | null };

export const SET_USER_ACTION = 'SET_USER_ACTION';

/** A user in a record of the server or the host; the login's record calls the id `customer_id`. */
export type UserRecord = Partial<Omit<AppUser, 'id'>> & {
  id?: string | number | null;
  customer_id?: string | number | null;
};

export type AppAction = { type: typeof SET_USER_ACTION; payload: UserRecord | null };

export const AppStateContext = createContext<AppState | null>(null);
export const AppDispatchContext = createContext<Dispatch<AppAction> | null>(null);

/** The user in a record; null when the record is empty or names no user. */
export function toAppUser(record: UserRecord | null | undefined): AppUser | null {
  const id = String(record?.id ?? record?.customer_id ?? '');
  return !record || id === '' || id === '0' ? null : { ...record, id };
}

export function appStateReducer(state: AppState, action: AppAction): AppState {
  switch (action.type) {
    case SET_USER_ACTION: {
      const user = toAppUser(action.payload);
      return user || state.user ? { ...state, user } : state;
    }
    default:
      return state;
  }
}
