import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Card } from '@storefront/ui-kit/widgets/Card';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { title: string; children: ReactNode };

/** A titled group of rows. */
export function Section({ title, children }: Props) {
  const { value } = useTheme();
  return (
    <View style={styles.section}>
      <Text weight="medium" role="heading">
        {title}
      </Text>
      <Card elevation={0} style={[styles.card, { borderColor: value['color-basic-15'] }]}>
        {children}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  card: { padding: 0, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
});
