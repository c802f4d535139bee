import type { ViewProps } from 'react-native';

/**
 * Props with which the space bar presses a check box, radio button, switch or tab. React Native Web does that
 * for buttons only.
 */
export const spacePress = (onPress: () => void): ViewProps => ({
  // In the capture phase, as some touchables replace `onKeyDown` by their own.
  onKeyDownCapture(event) {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== ' ' || repeat || event.target !== event.currentTarget) return;
    event.preventDefault();
    onPress();
  },
});
