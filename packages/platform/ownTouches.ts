import type { ViewStyle } from 'react-native';

/** The style of a view that handles all touches itself. */
export const ownTouches: ViewStyle = {};
