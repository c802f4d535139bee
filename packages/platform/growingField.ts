import type { TextStyle } from 'react-native';

/** Lets a multi-line field grow with its text. The phone's fields do so by themselves. */
export const growingField: TextStyle = {};
