import type { ViewStyle } from 'react-native';

/** For elements that show their focus in another way. */
export const noFocusRing: ViewStyle = { outlineStyle: 'solid', outlineWidth: 0 };
