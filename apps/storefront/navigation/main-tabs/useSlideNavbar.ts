import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { slideStep } from './slideStep';

type Slide = {
  /** The distance that the bar slides. */
  height: number;
  scrollPos: number;
  /**
   * The screen that the bar belongs to now. A new screen starts with the bar visible, as it may be too short
   * to scroll the bar back.
   */
  screen?: string;
};

const AWAY = { duration: 400, easing: Easing.bezier(0.25, 0.1, 0.25, 1), useNativeDriver: NATIVE_DRIVER };
const BACK = { duration: 200, easing: Easing.inOut(Easing.ease), useNativeDriver: NATIVE_DRIVER };

/** Slides a bar away while its screen scrolls down, and back when it scrolls up. */
export function useSlideNavbar({ height, scrollPos, screen }: Slide) {
  const offset = useAnimatedValue(0);
  const last = useRef({ isShown: true, lastPos: 0, screen });
  const [navBarShown, setNavBarShown] = useState(true);

  useEffect(() => {
    const { isShown, lastPos } = last.current;
    const step =
      last.current.screen === screen
        ? slideStep({ isShown, lastPos }, scrollPos)
        : { isShown: true, lastPos, motion: 'jump' };
    last.current = { isShown: step.isShown, lastPos: step.lastPos, screen };
    setNavBarShown(step.isShown);

    if (step.motion === 'jump') offset.setValue(0);
    if (step.motion === 'slide') {
      const [toValue, motion] = step.isShown ? [0, BACK] : [height, AWAY];
      Animated.timing(offset, { toValue, ...motion }).start();
    }
  }, [offset, height, scrollPos, screen]);

  return { headerStyles: { transform: [{ translateY: offset }] }, navBarShown };
}
