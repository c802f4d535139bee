import { Stack } from '@storefront/design/layout/Stack';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';
import { ItemDivider } from './ItemDivider';
import { PaymentLayout } from './PaymentLayout';

/** The outline of the page while the amount loads. */
export const PaymentShimmer = () => <PaymentLayout left={<LeftShimmer />} right={<RightShimmer />} />;

function LeftShimmer() {
  const isDesktop = useIsDesktop();
  return (
    <Stack spacing="space-x-large" style={!isDesktop && styles.inset} role="progressbar" aria-label="Loading">
      <Card>
        <Bar width="60%" />
        <Bar width="80%" />
      </Card>
      <Group rows={2} />
      <Group rows={4} />
      <Group rows={1} isTitled={false} />
      <Group rows={1} isTitled={false} />
    </Stack>
  );
}

const RightShimmer = () => (
  <Stack spacing="space-medium">
    <Card>
      <Bar width="40%" />
      <Bar />
      <Bar />
      <Bar width="70%" />
    </Card>
    <Card>
      <Bar width="60%" />
      <Bar />
      <Bar />
    </Card>
  </Stack>
);

function Group({ rows, isTitled = true }: { rows: number; isTitled?: boolean }) {
  return (
    <View style={styles.group}>
      {isTitled && <Bar width="50%" />}
      <Card>
        <Stack spacing="space-medium" dividerSpacing="space-medium" divider={<ItemDivider />}>
          {Array.from({ length: rows }, (_, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move
            <View key={row} style={styles.row}>
              <Shimmer width={40} height={40} style={styles.round} />
              <View style={styles.bars}>
                <Bar width="70%" />
                <Bar width="40%" />
              </View>
              <Shimmer width={20} height={20} style={styles.round} />
            </View>
          ))}
        </Stack>
      </Card>
    </View>
  );
}

const Bar = ({ width }: { width?: `${number}%` }) => <Shimmer width={width} height={12} style={styles.bar} />;

const styles = StyleSheet.create({
  inset: { paddingHorizontal: SpacingValue['space-medium'] },
  group: { gap: SpacingValue['space-x-small'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  bars: { flex: 1 },
  round: { borderRadius: 8 },
  bar: { marginVertical: 4, borderRadius: 4 },
});
