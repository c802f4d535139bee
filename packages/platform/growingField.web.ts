import type { TextStyle } from 'react-native';

/** Lets a field of many lines grow with its text, where the browser can. */
export const growingField = { fieldSizing: 'content' } as TextStyle;
