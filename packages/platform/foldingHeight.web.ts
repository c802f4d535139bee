import type { ViewStyle } from 'react-native';

/** The height of a folding section. React Native Web has no layout animations, so CSS animates it. */
export const foldingHeight = (isOpen: boolean, height: number, duration: number) =>
  ({
    height: isOpen ? height || undefined : 0,
    transitionProperty: 'height',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
