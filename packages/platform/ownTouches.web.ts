import type { ViewStyle } from 'react-native';

/** Otherwise the browser scrolls or zooms the page with the finger, and cancels the touch. */
export const ownTouches = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
