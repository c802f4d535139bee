import type { TextStyle } from 'react-native';

/** Lets a field of many lines grow with its text; the phone's do so by themselves. */
export const growingField: TextStyle = {};
