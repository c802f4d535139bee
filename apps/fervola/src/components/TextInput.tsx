import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';

/** The app's text input: like its texts, it keeps its size whatever the phone's font scale. */
export function TextInput(props: ComponentProps<typeof NativeTextInput>) {
  return <NativeTextInput allowFontScaling={false} {...props} />;
}
