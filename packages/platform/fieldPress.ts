import type { TextInputProps } from 'react-native';

/** The props with which a text field reports a touch. */
export const fieldPress = (onPressIn: TextInputProps['onPressIn']): TextInputProps => ({ onPressIn });
