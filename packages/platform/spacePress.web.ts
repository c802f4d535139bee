import type { ViewProps } from 'react-native';

/** Props that let the space bar press a check box, radio button, switch or tab; React Native Web does so for buttons. */
export const spacePress = (onPress: () => void): ViewProps => ({
  // Some touchables listen to `onKeyDown` themselves and drop another listener.
  onKeyDownCapture(event) {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== ' ' || repeat || event.target !== event.currentTarget) return;
    event.preventDefault();
    onPress();
  },
});
