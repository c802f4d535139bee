import { BillDivider } from '@fervola/components/BillDivider';
import { BillElement } from '@fervola/components/BillElement';
import { ToolTipHalfCard } from '@fervola/components/ToolTipHalfCard';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TipRow, type UpdateTip } from './components/TipRow';

type Words = string | null;
type Flag = boolean | null;
type Label = {
  text?: Words;
  variant?: Words;
  color?: Words;
  isUnderlined?: Flag;
  isClickable?: Flag;
  toolTipText?: Words;
  toolTipTitle?: Words;
  subText?: { text?: Words; textColor?: Words } | null;
};
type BillEntry = {
  id?: Words;
  leftElement?: Label | null;
  rightElement?: { text?: Words; variant?: Words; color?: Words; strikeThroughAmount?: Words } | null;
  isBillDivider?: Flag;
  offerLogo?: Words;
  offerLogoStyle?: unknown;
};

type Props = {
  screenName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  totalBillAmount?: Words;
  totalBillAmountRaw?: number;
  /** "To Pay" before the payment, "Amount paid" after it. */
  payHeading: string;
  orderId?: Words;
  enableTip?: boolean;
  tip?: Words | number;
  cashback?: { couponCode?: Words; description?: Words } | null;
  updateTippingAmount?: UpdateTip;
  billEntries?: readonly (BillEntry | null)[] | null;
};

const TIP_ROW = 'addTip';
const { INR_CURRENCY_SYMBOL: RUPEE, PAYMENT_BILL_TO_PAY } = STRING_LABELS;

/** A bill line by line, as the server has worked it out. */
export function BillDetailsCard({
  screenName,
  containerStyle,
  totalBillAmount,
  totalBillAmountRaw = 0,
  payHeading,
  orderId,
  enableTip = false,
  tip,
  cashback,
  updateTippingAmount,
  billEntries,
}: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const isPaid = payHeading === texts.PAYMENT_BILL_SUCCESS;
  const entries = billEntries?.filter(entry => entry !== null) ?? [];

  function labelOf({ id, leftElement }: BillEntry) {
    if (leftElement?.text) return leftElement.text;
    if (id !== 'billToPay') return '';
    return payHeading === PAYMENT_BILL_TO_PAY ? `${payHeading} <em>${texts.ROUNDED_OFF}</em>` : payHeading;
  }

  function amountOf({ id, rightElement }: BillEntry) {
    if (rightElement?.text) return rightElement.text;
    return id === 'billAmount' && totalBillAmount ? `${RUPEE}${totalBillAmount}` : '';
  }

  const renderRow = (entry: BillEntry) =>
    entry.id === TIP_ROW ? (
      <TipRow
        screenName={screenName}
        isPaid={isPaid}
        enableTip={enableTip}
        tip={tip}
        maxTip={totalBillAmountRaw - 1}
        updateTippingAmount={updateTippingAmount}
      />
    ) : (
      <BillElement
        testID={entry.id ?? undefined}
        leftText={labelOf(entry)}
        allowParserForLeftText
        leftTextParserDictionary={TAGS}
        leftTextStyle={{ ...entry.leftElement, isUnderLine: entry.leftElement?.isUnderlined }}
        leftSubtext={entry.leftElement?.subText}
        toolTipClicked={() => {
          const { toolTipTitle, toolTipText } = entry.leftElement ?? {};
          BottomSheetUtils.openModal(<ToolTipHalfCard title={toolTipTitle} message={toolTipText} />);
        }}
        offerUrl={entry.offerLogo}
        offerLogoStyle={entry.offerLogoStyle as ImageStyle & { width?: number; height?: number }}
        rightText={amountOf(entry)}
        rightTextStyle={entry.rightElement}
        strikeThroughAmount={entry.rightElement?.strikeThroughAmount}
      />
    );

  return (
    <View style={containerStyle}>
      {isPaid && (
        <Text testID="orderId" variant="body_B2_Med" style={styles.heading}>
          {`${texts.ORDER} #${orderId ?? ''}`}
        </Text>
      )}
      {payHeading === texts.PAYMENT_BILL_TO_PAY && (
        <Text
          testID="BILL_DETAIL_HEADER"
          variant="header_H5"
          accessibilityRole="header"
          style={styles.heading}
        >
          {texts.PAYMENT_BILL_DETAILS_HEADING}
        </Text>
      )}
      <View style={styles.card}>
        {entries.map((entry, index) => (
          // Lines are keyed by position. The tip has a key of its own, to stay open when a discount moves its
          // line.
          <View key={entry.id === TIP_ROW ? TIP_ROW : index}>
            {renderRow(entry)}
            {entry.isBillDivider && <BillDivider customStyle={styles.divider} />}
          </View>
        ))}
      </View>
      {!!cashback?.couponCode && (
        <View style={styles.cashback}>
          <BillElement
            testID="CASHBACK"
            leftText={`+ ${cashback.couponCode}`}
            leftTextStyle={CASHBACK}
            rightText=""
          />
          <Text testID="cashback" variant="body_B3_Reg">
            {cashback.description}
          </Text>
        </View>
      )}
    </View>
  );
}

const TAGS = {
  em: { tag: Text, props: { variant: 'captionText', color: 'text_Med_Emphasis', style: { lineHeight: 18 } } },
};
const CASHBACK = { variant: 'body_B2_Bold', color: 'positive' };

const { border_Secondary, background_Primary } = COLORS.light;

const styles = StyleSheet.create({
  heading: { marginBottom: 16 },
  card: {
    width: DEFAULT_WIDTH,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  divider: { marginVertical: 6 },
  cashback: { marginTop: 12, paddingHorizontal: 16 },
});
