import { useFocusEffect, useRoute } from '@react-navigation/native';
import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useCallback, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { MainTabs } from '../routes';

type Operations = {
  toggleBottomBarVisibility: (isVisible: boolean) => void;
  /** Ignored unless `screen` is the tab set by `setScreenContext`. */
  setScrollPos: (position: number, screen: string) => void;
  resetPageScroll: () => void;
  setScreenContext: (screen: string) => void;
};
type BottomBarScroll = { pageScroll: number; isBottomBarVisible: boolean } & Operations;

const INITIAL_SCREEN: keyof MainTabs = 'Explore';

const NO_OPERATIONS: Operations = {
  toggleBottomBarVisibility: () => {},
  setScrollPos: () => {},
  resetPageScroll: () => {},
  setScreenContext: () => {},
};

export const BottomBarScrollContext = createContext<BottomBarScroll>({
  pageScroll: 0,
  isBottomBarVisible: true,
  ...NO_OPERATIONS,
});
// A context of its own, so that components that don't read the position aren't drawn again with each scroll
// event.
const OperationsContext = createContext(NO_OPERATIONS);
const VisibilityContext = createContext(true);

/** The scroll position of the current tab, and whether the tab bar shows. */
export const useBottomBarScrollContext = () => use(BottomBarScrollContext);
export const useBottomBarOperations = () => use(OperationsContext);
export const useIsBottomBarVisible = () => use(VisibilityContext);

export function BottomBarScrollContextProvider({ children }: { children: ReactNode }) {
  const [pageScroll, setPageScroll] = useState(0);
  const [isBottomBarVisible, toggleBottomBarVisibility] = useState(true);
  const [operations] = useState((): Operations => {
    let screenContext: string = INITIAL_SCREEN;
    return {
      toggleBottomBarVisibility,
      setScrollPos(position, screen) {
        if (screen === screenContext) setPageScroll(position);
      },
      resetPageScroll: () => setPageScroll(0),
      setScreenContext(screen) {
        screenContext = screen;
      },
    };
  });
  const value = useMemo(
    () => ({ pageScroll, isBottomBarVisible, ...operations }),
    [pageScroll, isBottomBarVisible, operations],
  );
  return (
    <OperationsContext value={operations}>
      <VisibilityContext value={isBottomBarVisible}>
        <BottomBarScrollContext value={value}>{children}</BottomBarScrollContext>
      </VisibilityContext>
    </OperationsContext>
  );
}

/**
 * Returns the `onScroll` handler for the list of a main tab, which moves the tab bar. Under another route,
 * the same screen leaves the bar alone.
 */
export function useBottomBarScroll(tab: keyof MainTabs) {
  const { setScreenContext, resetPageScroll, setScrollPos } = use(OperationsContext);
  const { name } = useRoute();

  useFocusEffect(
    useCallback(() => {
      setScreenContext(tab);
      return resetPageScroll;
    }, [tab, setScreenContext, resetPageScroll]),
  );

  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setScrollPos(nativeEvent.contentOffset.y, name),
    [setScrollPos, name],
  );
}
