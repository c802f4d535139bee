import type { PressableProps } from 'react-native';

/** Props that let the space bar press a check box, radio button, switch or tab; React Native Web does so for buttons. */
export const spacePress = (onPress: () => void): PressableProps => ({
  onKeyDown(event) {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== ' ' || repeat) return;
    event.preventDefault();
    onPress();
  },
});
