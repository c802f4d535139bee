import { StackActions, useNavigation } from '@react-navigation/native';
import { useBackListener } from '@storefront/ui-kit/hooks/useBackListener';
import { use, useCallback } from 'react';
import { DorivContext } from './DorivContext';

/** The root stack, from inside an open store; elsewhere null. */
export const useDorivNavigation = () => use(DorivContext)?.navigation ?? null;

/** Whether there is a root stack to go back on, and the way back: the screen below the store, else the home. */
export function useDorivNavigationBack(): [boolean, () => void] {
  const navigation = useDorivNavigation();
  const back = useCallback(() => {
    if (navigation?.canGoBack()) navigation.dispatch(StackActions.pop());
    else navigation?.dispatch(StackActions.replace('DorivHome', { screen: 'Explore' }));
  }, [navigation]);
  return [navigation !== null, back];
}

/** The root stack's route in front: for an open store the one that opened it. */
export function useDorivNavigationGetRoute() {
  const state = useDorivNavigation()?.getState();
  return state?.routes[state.index];
}

/** Leaves the store on the phone's back key when nothing inside it is left to go back to. */
export function useDorivNavigationBackListener() {
  const navigation = useNavigation();
  const [isInStore, back] = useDorivNavigationBack();

  useBackListener(
    useCallback(() => {
      if (navigation.canGoBack()) return false;
      back();
      return isInStore;
    }, [navigation, back, isInStore]),
  );
}
