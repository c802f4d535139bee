import { StackActions } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { DorivContext } from './DorivContext';

/** The root stack, from inside an open store; elsewhere null. */
export const useDorivNavigation = () => use(DorivContext)?.navigation ?? null;

/**
 * Whether there is a root stack, and a function that leaves the store: to the screen below, otherwise to the
 * home.
 */
export function useDorivNavigationBack(): [boolean, () => void] {
  const navigation = useDorivNavigation();
  const back = useCallback(() => {
    // The second of two quick taps comes while the store already closes.
    if (!navigation?.isFocused()) return;
    if (navigation.canGoBack()) navigation.dispatch(StackActions.pop());
    else navigation.dispatch(StackActions.replace('DorivHome', { screen: 'Explore' }));
  }, [navigation]);
  return [navigation !== null, back];
}

/** The root stack's route that opened the store, even when another store is in front by now. */
export const useDorivNavigationGetRoute = () => use(DorivContext)?.route;
