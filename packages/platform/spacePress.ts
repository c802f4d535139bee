import type { ViewProps } from 'react-native';

/**
 * Props with which the space bar presses a check box, radio button, switch or tab. On the phone it does so by
 * itself.
 */
export const spacePress = (_onPress: () => void): ViewProps => ({});
