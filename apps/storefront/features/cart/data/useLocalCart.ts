import { useSyncExternalStore } from 'react';
import { LocalCartManager } from './LocalCartManager';

/** The shopper's cart for a store; an empty one when nothing was ever put into it. */
export function useLocalCart(storeId: string) {
  const { subscribe, cartOf } = LocalCartManager.getInstance();
  return useSyncExternalStore(subscribe, () => cartOf(storeId));
}
