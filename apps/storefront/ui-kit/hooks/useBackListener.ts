import { platformOS } from '@platform/platformOS';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Calls `handler` on the phone's back key, before older listeners. Return true when it has handled the press.
 * While another screen is in front, the key belongs to that one.
 */
export function useBackListener(handler: () => boolean | undefined) {
  const isInFront = useIsInFront();
  const answer = useEffectEvent((ask: typeof handler) => isInFront && ask());

  useEffect(() => {
    if (platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer(handler));
    return () => subscription.remove();
  }, [handler]);
}
