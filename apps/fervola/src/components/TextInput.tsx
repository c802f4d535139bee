import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';

/** The app's text input: like its texts, it keeps its size whatever the phone's font scale. */
export function TextInput({ style, ...rest }: ComponentProps<typeof NativeTextInput>) {
  return <NativeTextInput allowFontScaling={false} {...rest} style={[PLAIN, style]} />;
}

/**
 * In a browser: no focus ring, as the frame around the field shows the focus, and no width of the field's
 * own.
 */
const PLAIN = { outlineStyle: 'solid', outlineWidth: 0, minWidth: 0 } as const;
