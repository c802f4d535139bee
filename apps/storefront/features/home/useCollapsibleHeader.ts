import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { ViewportContext } from '@storefront/ui-kit/viewport/ViewportContext';
import { type ComponentProps, type ReactNode, use, useCallback, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { collapseStep } from './logic/collapseStep';

export type CollapsibleHeader = {
  /** Slides the header out and in; undefined until the first move. */
  headerStyles?: ComponentProps<typeof Animated.View>['style'];
  /** The list has been scrolled well past the header once. */
  animationDone: boolean;
  /** The content moves up below the header, or is at its top. */
  scrolledUp: boolean;
  headerShown: boolean;
};

type Options = {
  /** Draws the header. Called as a function, not mounted as a component. */
  Component: (header: CollapsibleHeader) => ReactNode;
  /** The header's height; by default that of the navigation header. */
  height?: number | null;
  /** Above this offset the list counts as being at its top. */
  initialThreshold?: number;
};

const AWAY = { duration: 400, easing: Easing.bezier(0.25, 0.1, 0.25, 1), useNativeDriver: NATIVE_DRIVER };
const BACK = { duration: 200, useNativeDriver: NATIVE_DRIVER };
const FAR_BELOW = 10;

/** A header that slides away while the list under it scrolls down, and comes back when it scrolls up. */
export function useCollapsibleHeader({ Component, height, initialThreshold = 5 }: Options) {
  const navigationHeaderHeight = use(HeaderHeightContext) ?? 0;
  const distance = height ?? navigationHeaderHeight;
  const viewport = use(ViewportContext);
  const translateY = useAnimatedValue(0);
  const held = useRef({ isShown: true, lastOffset: 0 });
  const offset = useRef(0);
  const [header, setHeader] = useState<CollapsibleHeader>({
    animationDone: false,
    scrolledUp: true,
    headerShown: true,
  });

  /** The handler of the list's scroll events; `headerStyle` is applied when the header next moves. */
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>, headerStyle?: StyleProp<ViewStyle>) => {
      const { y } = nativeEvent.contentOffset;
      // Lists repeat their last position when they come to rest, which is not a move back up.
      if (y === offset.current) return;
      offset.current = y;
      const { scrolledUp, ...next } = collapseStep(held.current, y, initialThreshold);
      const moves = next.isShown !== held.current.isShown;
      held.current = next;

      if (moves) {
        translateY.setValue(next.isShown ? -distance : 0);
        const [toValue, motion] = next.isShown ? [0, BACK] : [-distance, AWAY];
        Animated.timing(translateY, { toValue, ...motion }).start(() => viewport.moved());
      }
      const isFarBelow = distance !== 0 && y > distance + FAR_BELOW;
      setHeader(header => {
        const animationDone = header.animationDone || isFarBelow;
        if (!moves && header.scrolledUp === scrolledUp && header.animationDone === animationDone)
          return header;
        const headerStyles = moves
          ? {
              ...StyleSheet.flatten(headerStyle),
              transform: [{ translateY }],
              ...(next.isShown && { opacity: 1 }),
            }
          : header.headerStyles;
        return { headerStyles, animationDone, scrolledUp, headerShown: next.isShown };
      });
    },
    [distance, initialThreshold, translateY, viewport],
  );

  return { onScroll, renderHeader: () => Component(header) };
}
