import { Container } from '@storefront/design/layout/Container';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The outline of an order's page while the order loads. */
export function OrderDetailPlaceholder() {
  const { value } = useTheme();
  const gap = useSelectScreen({ lg: 24, md: 20, default: 16 });
  const size = useIsDesktop() ? 60 : 40;
  const circle = <Shimmer width={size} height={size} style={styles.circle} />;
  const line = <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />;
  const label = <Shimmer width={34} height={16} style={styles.label} />;

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <Container style={{ gap }}>
        <Card style={styles.card}>
          <Head size={size}>{circle}</Head>
          {line}
          <Head size={size} />
        </Card>
        <Card style={styles.card}>
          <Head size={size}>{label}</Head>
          {line}
          <Bars />
          {line}
          <Shimmer height={40} style={styles.bar} />
        </Card>
        <Card style={styles.card}>
          <Head size={size}>{label}</Head>
          {line}
          <Bars />
          {line}
          <View style={styles.ends}>
            <Shimmer width={150} height={16} style={styles.bar} />
            <Shimmer width={100} height={32} style={styles.bar} />
          </View>
        </Card>
      </Container>
    </View>
  );
}

const Head = ({ size, children }: { size: number; children?: ReactNode }) => (
  <View style={styles.head}>
    <Shimmer width={size} height={size} style={styles.bar} />
    <View style={styles.lines}>
      <Shimmer width={146} height={16} style={styles.bar} />
      <Shimmer height={8} style={styles.bar} />
    </View>
    {children}
  </View>
);

const Bars = () => (
  <View style={styles.bars}>
    <Shimmer width={104} height={16} style={styles.bar} />
    <Shimmer width={270} height={8} style={styles.bar} />
    <Shimmer width={230} height={8} style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingVertical: 16 },
  card: { gap: 12 },
  line: { marginTop: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 8 },
  bars: { gap: 4 },
  bar: { borderRadius: 10 },
  circle: { borderRadius: 50 },
  label: { borderRadius: 10, marginTop: 16 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
