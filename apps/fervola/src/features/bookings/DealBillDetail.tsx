import { BillDivider } from '@fervola/components/BillDivider';
import { BillElement } from '@fervola/components/BillElement';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { localizedString, useUpdatedLocalization } from '@fervola/graphql/localization';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Words = string | null;
type Props = {
  amount?: Words;
  gst?: Words;
  couponCode?: Words;
  couponDiscount?: Words;
  payableAmount?: Words;
  guestCount?: Words | number;
  yelvoSubscriptionData?: {
    planName?: Words;
    offerLogoUrl?: Words;
    offerLogoStyle?: unknown;
    showStrikeThroughPrice?: boolean | null;
    planBasePrice?: Words;
    planFinalPrice?: Words;
  } | null;
  calloutText?: { title?: Words; subtitle?: Words; subtitleColor?: Words } | null;
  containerStyle?: StyleProp<ViewStyle>;
};

const PLAIN = { variant: 'body_B2_Med' };
const SAVED = { variant: 'body_B2_Med', color: 'positive' };
const TOTAL = { variant: 'body_B2_Bold', color: 'text_High_Emphasis' };

/** What a deal has cost. */
export function DealBillDetail({
  amount,
  gst,
  couponCode,
  couponDiscount,
  payableAmount,
  guestCount,
  yelvoSubscriptionData: plan,
  calloutText,
  containerStyle,
}: Props) {
  const texts = useUpdatedLocalization('BOOKED-DEAL-DETAIL');
  const rupees = (sum?: Words) => `${texts.INR_CURRENCY_SYMBOL}${sum ?? ''}`;

  function dealLine() {
    if (calloutText?.title) return calloutText.title;
    if (!guestCount) return '';
    const guests = localizedString('COMMON.guest', { count: Number(guestCount) || 0 });
    return `${texts.DEAL} ${guestCount} ${guests} `;
  }

  return (
    <View testID="dealBillDetail" style={containerStyle}>
      <Text variant="header_H5" accessibilityRole="header">
        {texts.BILL_DETAILS}
      </Text>
      <View style={styles.card}>
        {!!amount && (
          <BillElement
            leftText={dealLine()}
            subtitle={calloutText?.subtitle}
            subtitleColor={calloutText?.subtitleColor}
            rightText={rupees(amount)}
            rightTextStyle={PLAIN}
          />
        )}
        {!!gst && <BillElement leftText={texts.GST} rightText={rupees(gst)} rightTextStyle={PLAIN} />}
        {!!plan?.planName && (
          <BillElement
            leftText={plan.planName}
            offerUrl={plan.offerLogoUrl}
            offerLogoStyle={plan.offerLogoStyle as ImageStyle & { width?: number; height?: number }}
            rightText={rupees(plan.planFinalPrice)}
            rightTextStyle={PLAIN}
            strikeThroughAmount={plan.showStrikeThroughPrice ? plan.planBasePrice : undefined}
          />
        )}
        {!!couponCode && (
          <BillElement
            leftText={`${couponCode} ${texts.DISCOUNT_APPLIED}`}
            rightText={`- ${rupees(couponDiscount)}`}
            rightTextStyle={SAVED}
          />
        )}
        <BillDivider customStyle={styles.divider} />
        {!!payableAmount && (
          <BillElement
            leftText={texts.TOTAL_PAID}
            leftTextStyle={TOTAL}
            rightText={rupees(payableAmount)}
            rightTextStyle={TOTAL}
          />
        )}
      </View>
    </View>
  );
}

const { border_Secondary, background_Primary } = COLORS.light;

const styles = StyleSheet.create({
  card: {
    width: DEFAULT_WIDTH,
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  divider: { marginVertical: 6 },
});
