import type { TextInputProps } from 'react-native';

/** What tells a text field that a finger went down on it; React Native Web's fields know no `onPressIn`. */
export const fieldPress = (onPressIn: TextInputProps['onPressIn']) =>
  ({ onPointerDown: onPressIn }) as TextInputProps;
