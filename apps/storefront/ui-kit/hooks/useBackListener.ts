import { platformOS } from '@platform/platformOS';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Asks `handler` first on the phone's back key, unless a newer one took it; true says that it is dealt with. While
 * another screen is in front, the key is that one's.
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
