import { focusManager } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { client, resetData } from './results';

type Props = {
  /** From the host: key → result. Shown at once and fetched anew when it is read. */
  initialState?: unknown;
  children: ReactNode;
};

let hasOpened = false;

function open(initialState: unknown) {
  // What an earlier opening left may be another shopper's.
  if (hasOpened) resetData();
  hasOpened = true;
  if (typeof initialState !== 'object' || initialState === null) return;
  for (const [key, result] of Object.entries(initialState)) {
    if (typeof result === 'object' && result !== null) client.setQueryData([key], result, { updatedAt: 1 });
  }
}

/** Ties the data cache to one opening of the app. */
export function DataCacheProvider({ initialState, children }: Props) {
  useState(() => open(initialState));

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      focusManager.setFocused(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return children;
}
