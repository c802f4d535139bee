import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { cartSyncOf } from './CartSync';
import { UPDATE_FAILED } from './StoreCartContainer';

/** For a screen that shows the bill: sends each change at once. Returns whether one is under way. */
export function useSyncCartWithServer(storeId: string) {
  const [showToast] = useToast();
  const tellFailure = useEffectEvent(() => showToast(UPDATE_FAILED));
  const sync = cartSyncOf(storeId);
  useEffect(() => sync.open({ isUrgent: true, tellFailure: () => tellFailure() }), [sync]);
  return useSyncExternalStore(sync.watch, () => sync.isSending);
}
