import type { ViewStyle } from 'react-native';

/** For what shows its focus in another way. */
export const noFocusRing: ViewStyle = { outlineStyle: 'solid', outlineWidth: 0 };
