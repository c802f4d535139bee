import type { TextInputProps } from 'react-native';

/** The props with which a text field reports a touch. React Native Web's fields don't support `onPressIn`. */
export const fieldPress = (onPressIn: TextInputProps['onPressIn']) =>
  ({ onPointerDown: onPressIn }) as TextInputProps;
