import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Tooltip } from '@storefront/design/overlays/Tooltip';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { StyleSheet, View } from 'react-native';
import { TrackingIndicator } from '../components/TrackingIndicator';
import type { RefundDetails } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';

const HOW_LONG = 'Refund will be updated to the source account, within 5 - 7 business days';

type Step = 'DELIVERED' | 'PENDING' | 'DORMANT';

/** The state of the three steps of a refund. While the bank handles it, the second one runs. */
const STEPS: Record<string, [Step, Step, Step]> = {
  INITIATED: ['PENDING', 'DORMANT', 'DORMANT'],
  COMPLETED: ['DELIVERED', 'DELIVERED', 'DELIVERED'],
};
const WITH_THE_BANK: [Step, Step, Step] = ['DELIVERED', 'PENDING', 'DORMANT'];

/** The refunded amount, and its progress. */
export function RefundCard({ refundDetails }: { refundDetails: RefundDetails }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const { status = '', refundAmount = 0, updatedAt } = refundDetails;
  const isCompleted = status === 'COMPLETED';
  const steps = status === 'INITIATED' || isCompleted ? STEPS[status] : WITH_THE_BANK;
  const texts = [
    'Refund initiated',
    isCompleted ? 'Refund processed by your bank' : 'Refund under process by your bank',
    'Refund complete',
  ];
  const since = isCompleted ? 'Completed on:' : 'Last updated on:';

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <SvgIcon icon="SentBackFilled" width={20} height={20} color="color-primary" />
        <View style={styles.title}>
          <Text category={isLarge ? 'h4' : 'b1'} weight="bold">
            {`Refund ${isCompleted ? 'deposited' : 'initiated'} to source account`}
          </Text>
          <Text category={isLarge ? 's3' : 'b2'} color="color-basic-60">
            {`₹${refundAmount} | ${since} ${convertToReadableDateAndTime(updatedAt)}`}
          </Text>
        </View>
        <Tooltip
          message={<HowLong />}
          placement="BOTTOM_END"
          triggerMode="TAP"
          showOverlay
          showPointer={false}
          backgroundColor="transparent"
          style={styles.tip}
        >
          <SvgIcon icon="Info" width={20} height={20} hitSlop={12} accessibilityLabel="How long it takes" />
        </Tooltip>
      </View>
      <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
      {steps?.map((step, index) => (
        <View key={texts[index]} style={[styles.step, index < texts.length - 1 && styles.joined]}>
          <View>
            <TrackingIndicator trackStatus={step} />
            {index < texts.length - 1 && (
              <View
                style={[
                  styles.connector,
                  { backgroundColor: value[step === 'DELIVERED' ? 'color-positive-400' : 'color-basic-15'] },
                ]}
              />
            )}
          </View>
          <Text category={index === 2 ? 's3' : 'b1'} style={styles.text}>
            {texts[index]}
          </Text>
        </View>
      ))}
    </Card>
  );
}

function HowLong() {
  const { value } = useTheme();
  return (
    <View
      style={[
        styles.box,
        { borderColor: value['color-basic-15'], backgroundColor: value['color-background-primary'] },
      ]}
    >
      <Text category="b3">{HOW_LONG}</Text>
    </View>
  );
}

const STEP_GAP = 24;

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { marginTop: 0 },
  head: { flexDirection: 'row', gap: 12 },
  title: { flex: 1, gap: 2 },
  tip: { padding: 0 },
  box: { maxWidth: 170, padding: 12, borderWidth: 1, borderRadius: 8 },
  step: { flexDirection: 'row', gap: 12 },
  joined: { minHeight: 22 + STEP_GAP - 12 },
  text: { flexShrink: 1 },
  connector: { position: 'absolute', top: 22, left: 10, width: 2, height: STEP_GAP },
});
