import { focusManager } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { client, resetData, UNREAD_STAYS } from './results';

type Props = {
  /** Results from the host by their keys. They show at once, and are fetched again when they are read. */
  initialState?: unknown;
  children: ReactNode;
};

let hasOpened = false;

function open(initialState: unknown) {
  // Data from an earlier opening may belong to another shopper.
  if (hasOpened) resetData();
  hasOpened = true;
  if (typeof initialState !== 'object' || initialState === null) return;
  for (const [key, result] of Object.entries(initialState)) {
    if (typeof result === 'object' && result !== null) client.setQueryData([key], result, { updatedAt: 1 });
  }
}

/** Connects the data cache to one opening of the app. */
export function DataCacheProvider({ initialState, children }: Props) {
  useState(() => open(initialState));

  useEffect(() => {
    // The last root may have gone without hearing that the app came back.
    focusManager.setFocused(AppState.currentState !== 'background');
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', state => {
      const isHere = state === 'active';
      focusManager.setFocused(isHere);
      // After a long absence the screens still show old prices and orders, so everything is refreshed. After
      // a short one the lists stay where they were left.
      if (isHere && Date.now() - leftAt > UNREAD_STAYS)
        client.refetchQueries({ type: 'active', stale: true });
      leftAt = isHere ? Number.POSITIVE_INFINITY : Math.min(leftAt, Date.now());
    });
    return () => subscription.remove();
  }, []);

  return children;
}
