import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { cartSyncOf } from './CartSync';

/** For a screen that shows the bill: sends each change at once. Returns whether one is under way. */
export function useSyncCartWithServer(storeId: string) {
  const [showToast] = useToast();
  const say = useEffectEvent(showToast);
  const sync = cartSyncOf(storeId);
  useEffect(() => sync.open({ isUrgent: true, say: (...toast) => say(...toast) }), [sync]);
  return useSyncExternalStore(sync.watch, () => sync.isSending);
}
