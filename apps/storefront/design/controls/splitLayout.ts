import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const PLACING =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf|position|top|right|bottom|left|start|end|zIndex|(min|max)?width$)/i;

/**
 * Splits a style into the part that positions a box among its neighbours and the part that styles the box
 * itself.
 */
export function splitLayout(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isPlacing: boolean): ViewStyle =>
    Object.fromEntries(entries.filter(([name]) => PLACING.test(name) === isPlacing));
  return { placing: pick(true), shape: pick(false) };
}
