import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  icon: IconName;
  title: string;
  text?: string;
  /** Replaces the usual colours. */
  color?: Color;
  children?: ReactNode;
};

/** An address: its icon, its name and its line. Children stand below. */
export function AddressHeading({ icon, title, text, color, children }: Props) {
  const { value } = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.icon, { borderColor: value['color-basic-15'] }]}>
        <SvgIcon icon={icon} width={16} height={16} color={color} />
      </View>
      <View style={styles.texts}>
        <Text weight="bold" color={color}>
          {title}
        </Text>
        {text ? (
          <Text category="b2" color={color ?? 'medium'}>
            {text}
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 2 },
});
