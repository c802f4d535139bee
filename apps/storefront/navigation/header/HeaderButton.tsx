import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  /** The style of the box around the icon. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function HeaderButton({ style, children, ...rest }: Props) {
  return (
    <TouchableComponent accessible {...rest}>
      <View style={[styles.icon, style]}>{children}</View>
    </TouchableComponent>
  );
}

const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: SpacingValue['space-x-small'],
    marginLeft: SpacingValue['space-x-small'],
  },
});
