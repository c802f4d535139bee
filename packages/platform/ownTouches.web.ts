import type { ViewStyle } from 'react-native';

/** Else the browser scrolls and zooms the page with the finger, and takes the touch away. */
export const ownTouches = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
