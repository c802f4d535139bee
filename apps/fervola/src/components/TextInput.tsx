import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

/** The app's text input: like its texts, it keeps its size whatever the phone's font scale. */
export function TextInput(props: TextInputProps) {
  return <NativeTextInput allowFontScaling={false} {...props} />;
}
