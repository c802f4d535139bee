import { useSyncExternalStore } from 'react';
import { LocalCartManager } from './LocalCartManager';

const NONE: Readonly<Record<string, boolean>> = {};

/**
 * Whether a coupon is still to be celebrated, by store. `CartSync` resets it when the coupon isn't accepted.
 */
export function useCelebrationModal(storeId: string) {
  const manager = LocalCartManager.getInstance();
  return {
    isCelebrationModalActive: useSyncExternalStore(
      manager.subscribe,
      () => manager.state.isCelebrationModalActive ?? NONE,
    ),
    activateOrDeactivateCelebrationModal: (isCelebrationModalActive: boolean) =>
      manager.dispatch({
        type: 'UPDATE_IS_CELEBRATION_MODAL_ACTIVE',
        payload: { storeId, isCelebrationModalActive },
      }),
  };
}
