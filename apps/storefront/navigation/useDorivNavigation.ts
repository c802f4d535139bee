import { StackActions } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { DorivContext } from './DorivContext';

/** The root stack, from inside an open store; elsewhere null. */
export const useDorivNavigation = () => use(DorivContext)?.navigation ?? null;

/** Whether there is a root stack to go back on, and the way back: the screen below the store, else the home. */
export function useDorivNavigationBack(): [boolean, () => void] {
  const navigation = useDorivNavigation();
  const back = useCallback(() => {
    // The second tap of a quick finger reaches the store as it leaves.
    if (!navigation?.isFocused()) return;
    if (navigation.canGoBack()) navigation.dispatch(StackActions.pop());
    else navigation.dispatch(StackActions.replace('DorivHome', { screen: 'Explore' }));
  }, [navigation]);
  return [navigation !== null, back];
}

/** The root stack's route that opened the store; another store may stand in front of it by now. */
export const useDorivNavigationGetRoute = () => use(DorivContext)?.route;
