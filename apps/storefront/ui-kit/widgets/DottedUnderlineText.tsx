import { Text } from '@storefront/design/text/Text';
import { colorOf, type ThemeColor } from '@storefront/design/theme/colorOf';
import { type SpacingKey, SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DashBorderLine } from '../layout/DashBorderLine';

type Props = ComponentProps<typeof Text> & {
  underlineColor: ThemeColor;
  underlineStyle?: StyleProp<ViewStyle>;
  /** The distance between the text and its line. */
  underlineDistance?: SpacingKey;
};

export function DottedUnderlineText({ underlineColor, underlineStyle, underlineDistance, ...rest }: Props) {
  const { value } = useTheme();
  const bottom = underlineDistance ? -SpacingValue[underlineDistance] : 0;
  return (
    <View>
      <Text {...rest} />
      <DashBorderLine
        borderColor={colorOf(value, underlineColor)}
        style={[styles.line, underlineStyle, { bottom }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0 } });
