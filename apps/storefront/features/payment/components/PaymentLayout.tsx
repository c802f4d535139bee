import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two columns on large screens; otherwise only the left one. */
export function PaymentLayout({ left, right }: { left?: ReactNode; right?: ReactNode }) {
  const isDesktop = useIsDesktop();
  return (
    <View style={[styles.page, isDesktop && styles.wide]}>
      <View style={styles.left}>{left}</View>
      {isDesktop && <View style={styles.right}>{right}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    gap: SpacingValue['space-medium'],
  },
  wide: { paddingTop: SpacingValue['space-x-large'], paddingHorizontal: SpacingValue['space-medium'] },
  left: { flex: 2 },
  right: { flex: 1 },
});
