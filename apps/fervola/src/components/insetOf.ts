import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The room before the first item of a row whose content has this style. */
export function insetOf(content: StyleProp<ViewStyle>) {
  const { paddingLeft, paddingHorizontal, padding } = StyleSheet.flatten(content) ?? {};
  const inset = paddingLeft ?? paddingHorizontal ?? padding;
  return typeof inset === 'number' ? inset : undefined;
}
