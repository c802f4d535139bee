import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  text: string;
  iconName: IconName;
  iconSize?: number;
  textColor?: Color;
  /** Follows the text in the same line, highlighted. */
  highligtedText?: string;
  testID?: string;
  children?: ReactNode;
};

/** One fact with its icon. */
export const IconTextComponent = ({
  text,
  iconName,
  iconSize = 12,
  textColor = 'color-basic-60',
  highligtedText,
  testID,
  children,
}: Props) => (
  <View style={styles.line} testID={testID}>
    <View style={styles.icon}>
      <SvgIcon icon={iconName} width={iconSize} height={iconSize} color="color-basic-60" />
    </View>
    <Text category="b2" color={textColor} style={styles.text}>
      {text}
      {highligtedText ? (
        <Text category="b2" weight="medium" color="color-basic-60">
          {highligtedText}
        </Text>
      ) : null}
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  // The same width for every icon, and the height of a line.
  icon: { width: 16, height: 18, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
