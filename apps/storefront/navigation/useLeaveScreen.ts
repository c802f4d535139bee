import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { goBackAtRoot } from './rootContainer';
import { useDorivNavigationBack } from './useDorivNavigation';

/**
 * Returns the "back" function for a screen without a header: it leads to the screen below, out of the store,
 * or home.
 */
export function useLeaveScreen() {
  const navigation = useNavigation();
  const [isInStore, leaveStore] = useDorivNavigationBack();

  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else if (isInStore) leaveStore();
    else goBackAtRoot();
  }, [navigation, isInStore, leaveStore]);
}
