import { Text, type TextProps } from './Text';

/** One text of a list. */
export function ListItem(props: TextProps) {
  return <Text {...props} />;
}
