import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useMemo, useSyncExternalStore } from 'react';

/** A screen, for the components that belong to it. */
export type Screen = {
  /** Whether the shopper sees the screen. */
  isInFront: () => boolean;
  /** Calls `onChange` whenever `isInFront` may have changed; returns the function that stops it. */
  follow: (onChange: () => void) => () => void;
};

const ALWAYS_IN_FRONT: Screen = { isInFront: () => true, follow: () => () => {} };

/** The screen around a navigation container that has its own navigation, such as an open store's. */
export const OuterScreenContext = createContext(ALWAYS_IN_FRONT);

/** The surrounding screen; outside of all screens, one that is always in front. */
export function useScreen(): Screen {
  const outer = use(OuterScreenContext);
  const navigation = use(NavigationContext);

  return useMemo(() => {
    if (!navigation) return outer;
    return {
      isInFront: () => navigation.isFocused() && outer.isInFront(),
      follow(onChange) {
        const stops = [outer.follow(onChange)];
        // Listens to all navigators above, as a screen that leaves together with its parent gets no event
        // itself.
        for (let at: typeof navigation | undefined = navigation; at; at = at.getParent())
          stops.push(at.addListener('focus', onChange), at.addListener('blur', onChange));
        return () => {
          for (const stop of stops) stop();
        };
      },
    };
  }, [outer, navigation]);
}

/** Whether the shopper sees the surrounding screen. */
export function useIsInFront(): boolean {
  const { follow, isInFront } = useScreen();
  return useSyncExternalStore(follow, isInFront, isInFront);
}
