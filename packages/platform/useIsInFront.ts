import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useMemo, useSyncExternalStore } from 'react';

/** A screen, as seen by what belongs to it. */
export type Screen = {
  /** The shopper sees it. */
  isInFront: () => boolean;
  /** Calls `onChange` whenever that may have changed; returns the function that stops it. */
  follow: (onChange: () => void) => () => void;
};

const ALWAYS_IN_FRONT: Screen = { isInFront: () => true, follow: () => () => {} };

/** For what lies in a screen that its own navigation knows nothing of, such as the screens of an open store. */
export const OuterScreenContext = createContext(ALWAYS_IN_FRONT);

/** The screen around this; what stands outside all screens is always in front. */
export function useScreen(): Screen {
  const outer = use(OuterScreenContext);
  const navigation = use(NavigationContext);

  return useMemo(() => {
    if (!navigation) return outer;
    return {
      isInFront: () => navigation.isFocused() && outer.isInFront(),
      follow(onChange) {
        const stops = [outer.follow(onChange)];
        // A screen that goes together with the one around it isn't told itself.
        for (let at: typeof navigation | undefined = navigation; at; at = at.getParent())
          stops.push(at.addListener('focus', onChange), at.addListener('blur', onChange));
        return () => {
          for (const stop of stops) stop();
        };
      },
    };
  }, [outer, navigation]);
}

/** Whether the shopper sees the screen around this. */
export function useIsInFront(): boolean {
  const { follow, isInFront } = useScreen();
  return useSyncExternalStore(follow, isInFront, isInFront);
}
