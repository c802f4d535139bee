import { focusManager } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { client, resetData, UNREAD_STAYS } from './results';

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
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', state => {
      const isHere = state === 'active';
      focusManager.setFocused(isHere);
      // The screens are still those of that time, with its prices and orders. After a shorter while the shopper goes
      // on where the lists were left.
      if (isHere && Date.now() - leftAt > UNREAD_STAYS)
        client.refetchQueries({ type: 'active', stale: true });
      leftAt = isHere ? Number.POSITIVE_INFINITY : Math.min(leftAt, Date.now());
    });
    return () => subscription.remove();
  }, []);

  return children;
}
