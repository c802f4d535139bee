import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';

/** The app's text input: like its texts, it keeps its size whatever the phone's font scale. */
export function TextInput({ style, ...rest }: ComponentProps<typeof NativeTextInput>) {
  // The frame around it shows what is being edited.
  return <NativeTextInput allowFontScaling={false} {...rest} style={[NO_RING, style]} />;
}

const NO_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;
