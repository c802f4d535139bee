import { cloneElement, memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type StyledChild = ReactElement<{ style?: StyleProp<ViewStyle>; listKey?: () => void }>;

type Props = { children: StyledChild; widgetId?: string; cloneOffset?: number };

/** Clones the child with a right margin of `-cloneOffset`. */
export const ChildrenClone = memo(function ChildrenClone({ children, cloneOffset = 0 }: Props) {
  return cloneElement(children, {
    style: { ...StyleSheet.flatten(children.props.style), marginRight: -cloneOffset },
    listKey: () => {},
  });
});
