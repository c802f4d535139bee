import type { TextStyle } from 'react-native';

/** Lets a multi-line field grow with its text, where the browser supports it. */
export const growingField = { fieldSizing: 'content' } as TextStyle;
