import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type LineProps = ComponentProps<typeof View> & { color?: Color };

/** The thinnest line the screen draws, over the full length of its parent. */
export function Divider({
  horizontal = true,
  color = 'color-basic-15',
  style,
  ...rest
}: LineProps & { horizontal?: boolean }) {
  const { value } = useTheme();
  const backgroundColor = colorOf(value, color);
  return (
    <View style={[horizontal ? styles.horizontal : styles.vertical, { backgroundColor }, style]} {...rest} />
  );
}

export const TEST_ID = 'divider';

/** The same line as the kit's index offers it. */
export const KitDivider = ({ isHorizontal, ...rest }: LineProps & { isHorizontal?: boolean }) => (
  <Divider {...rest} horizontal={isHorizontal} testID={TEST_ID} />
);

const styles = StyleSheet.create({
  horizontal: { width: '100%', height: StyleSheet.hairlineWidth },
  vertical: { width: StyleSheet.hairlineWidth, height: '100%' },
});
