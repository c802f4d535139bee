import type { ViewStyle } from 'react-native';

/** The height of a section that folds; React Native Web animates no layout, so the browser does. */
export const foldingHeight = (isOpen: boolean, height: number, duration: number) =>
  ({
    height: isOpen ? height || undefined : 0,
    transitionProperty: 'height',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
