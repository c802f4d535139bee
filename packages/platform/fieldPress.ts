import type { TextInputProps } from 'react-native';

/** What tells a text field that a finger went down on it. */
export const fieldPress = (onPressIn: TextInputProps['onPressIn']): TextInputProps => ({ onPressIn });
