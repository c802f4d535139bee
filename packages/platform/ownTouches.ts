import type { ViewStyle } from 'react-native';

/** For a view that reads every touch itself. */
export const ownTouches: ViewStyle = {};
