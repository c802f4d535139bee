import { platformOS } from '@platform/platformOS';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Asks `handler` first on the phone's back key, unless a newer one took it; true says that it is dealt with. */
export function useBackListener(handler: () => boolean | undefined) {
  useEffect(() => {
    if (platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
