import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Slate } from './Slate';

const ROUND = 8;
/** The height that the bottom bar covers. */
const BAR_HEIGHT = 200;

/** The outline of the cart while it loads. */
export function Placeholder() {
  const { bottom } = useSafeAreaInsets();
  if (useIsDesktop())
    return (
      <View style={styles.columns} testID="cart-placeholder">
        <View style={[styles.column, styles.wide]}>
          <ItemsLoader />
          <AddressLSLoader />
          <PaymentLoader />
        </View>
        <View style={styles.column}>
          <BillLoader />
          <CouponLoader />
          <CancellationPolicyLoader />
        </View>
      </View>
    );
  return (
    <View style={styles.page} testID="cart-placeholder">
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: BAR_HEIGHT + bottom + 16 }]}>
        <ItemsLoader />
        <CouponLoader />
        <BillLoader />
        <CancellationPolicyLoader />
      </ScrollView>
      <AddressSSLoader />
    </View>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;
const Column = ({ children }: { children: ReactNode }) => <View style={styles.stack}>{children}</View>;

const Bar = ({ height, width }: { height: number; width: number | `${number}%` }) => (
  <Slate height={height} width={width} borderRadius={ROUND} />
);

function Dashes() {
  const { value } = useTheme();
  return <DashBorderLine borderColor={value['color-basic-15']} style={styles.dashes} />;
}

/** A picture with two lines beside it. */
const Head = ({ title, subtitle }: { title: number; subtitle: number }) => (
  <View style={styles.head}>
    <Slate height={48} width={48} borderRadius={10} />
    <Column>
      <Bar height={24} width={title} />
      <Bar height={16} width={subtitle} />
    </Column>
  </View>
);

const ItemRow = () => (
  <Row>
    <Column>
      <Bar height={8} width={120} />
      <Bar height={8} width={120} />
    </Column>
    <Bar height={8} width={120} />
  </Row>
);

const ItemsLoader = () => (
  <Card style={styles.card}>
    <Head title={160} subtitle={80} />
    <Divider />
    <ItemRow />
    <ItemRow />
    <Dashes />
    <Bar height={8} width={184} />
  </Card>
);

const CouponLoader = () => (
  <Card style={styles.card}>
    <Row>
      <View style={styles.head}>
        <Slate height={30} width={30} borderRadius={15} />
        <Column>
          <Bar height={16} width={100} />
          <Bar height={16} width={60} />
        </Column>
      </View>
      <Bar height={16} width={60} />
    </Row>
    <Divider />
    <Row>
      <Bar height={16} width={180} />
      <Slate height={16} width={16} />
    </Row>
  </Card>
);

const BILL_LABELS = [146, 124, 180];

const BillLoader = () => (
  <Card style={styles.card}>
    <Bar height={24} width={148} />
    {BILL_LABELS.map((width, position) => (
      <View key={width} style={styles.stack}>
        {position > 0 && <Dashes />}
        <Row>
          <Bar height={16} width={width} />
          <Bar height={16} width={60} />
        </Row>
      </View>
    ))}
  </Card>
);

const POLICY_LINES = ['first', 'second', 'third', 'fourth'];

const CancellationPolicyLoader = () => (
  <Card style={styles.card}>
    <Bar height={28} width={148} />
    {POLICY_LINES.map(line => (
      <View key={line} style={styles.head}>
        <Slate height={10} width={10} borderRadius={5} />
        <Bar height={10} width={230} />
      </View>
    ))}
  </Card>
);

const PaymentLoader = () => (
  <Card style={styles.card}>
    <Head title={110} subtitle={270} />
  </Card>
);

function AddressLSLoader() {
  const { value } = useTheme();
  const address = (
    <View style={[styles.address, { borderColor: value['color-basic-15'] }]}>
      <View style={styles.head}>
        <Slate height={20} width={20} />
        <Bar height={20} width={64} />
      </View>
      <Bar height={12} width="80%" />
      <Bar height={12} width="70%" />
      <Bar height={32} width="40%" />
    </View>
  );
  return (
    <Card style={styles.card}>
      <Head title={160} subtitle={80} />
      <View style={styles.head}>
        {address}
        {address}
      </View>
      <Bar height={40} width="100%" />
    </Card>
  );
}

function AddressSSLoader() {
  const { bottom } = useSafeAreaInsets();
  return (
    <Card style={[styles.card, styles.bar, { paddingBottom: Math.max(bottom, 24) }]}>
      <Row>
        <Column>
          <Bar height={24} width={208} />
          <Bar height={16} width={192} />
        </Column>
        <Bar height={48} width={60} />
      </Row>
      <Dashes />
      <Row>
        <Column>
          <Bar height={24} width={108} />
          <Bar height={16} width={108} />
        </Column>
        <Bar height={48} width={180} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: SpacingValue['space-medium'] },
  column: { flex: 1, gap: SpacingValue['space-medium'] },
  wide: { flex: 2 },
  page: { flex: 1 },
  list: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  head: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  stack: { gap: SpacingValue['space-x-small'] },
  card: { gap: SpacingValue['space-medium'] },
  dashes: { marginTop: 0 },
  address: { flex: 1, gap: 8, padding: 12, borderWidth: 1, borderRadius: 12 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
});
