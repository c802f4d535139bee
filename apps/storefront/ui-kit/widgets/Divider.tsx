import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = ComponentProps<typeof View> & { horizontal?: boolean; color?: Color };

/** The thinnest line that the screen can draw, across its parent. */
export function Divider({ horizontal = true, color = 'color-basic-15', style, ...rest }: Props) {
  const { value } = useTheme();
  const backgroundColor = colorOf(value, color);
  return (
    <View
      testID="divider"
      style={[horizontal ? styles.horizontal : styles.vertical, { backgroundColor }, style]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  horizontal: { width: '100%', height: StyleSheet.hairlineWidth },
  vertical: { width: StyleSheet.hairlineWidth, height: '100%' },
});
