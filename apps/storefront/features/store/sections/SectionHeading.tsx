import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { title: string; style?: StyleProp<ViewStyle> };

/** The heading of a section on a store's page. */
export const SectionHeading = memo(function SectionHeading({ title, style }: Props) {
  const { value } = useTheme();
  return (
    <View style={[styles.row, style]}>
      <Text category="b4" weight="medium" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  title: { letterSpacing: 1.6, textTransform: 'uppercase' },
  line: { flex: 1, marginTop: 0 },
});
