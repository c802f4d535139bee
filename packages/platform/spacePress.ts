import type { ViewProps } from 'react-native';

/** Props that let the space bar press a check box, radio button, switch or tab; the phone's keyboard does by itself. */
export const spacePress = (_onPress: () => void): ViewProps => ({});
