import { Celebration } from '@fervola/components/Celebration';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { CouponSavingsIcon, InvalidCouponIcon } from '@fervola/design/icons';
import { ScreenModal } from '@fervola/design/ScreenModal';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { COUPON_FAILIURE, COUPON_SUCCESS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { COUPON_TYPE, SCREEN_WIDTH } from '@fervola/shell/constants';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Button } from '@foundation/buttons/Button';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InvalidCoupon } from './data/useCartPricing';

type Words = string | null;
type Props = {
  isVisible: boolean;
  closeModal: () => void;
  couponData?: { coupon?: Words; message?: Words; amount?: Words } | null;
  amount?: Words;
  discounts?: readonly ({ type?: Words; couponType?: Words } | null)[] | null;
  invalidCoupon: InvalidCoupon;
};

const { PERCENT, FLAT } = COUPON_TYPE;

/** Whether the chosen coupon was accepted. */
export const CouponResultModal = memo(function CouponResultModal({
  isVisible,
  closeModal,
  couponData,
  amount,
  discounts,
  invalidCoupon,
}: Props) {
  const cart = useUpdatedLocalization('PAYMENT.CART');
  const { YAY, TRY_AGAIN } = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const isValid = !invalidCoupon.status;
  const [isCelebrating, setIsCelebrating] = useState(isValid);
  const couponType = discounts?.find(discount => discount?.type === 'Coupon')?.couponType;
  const code = isValid ? couponData?.coupon : invalidCoupon.couponCode;

  function outcome() {
    if (!isValid) return invalidCoupon.message;
    if (couponType !== PERCENT) return cart.cashback_post_text;
    const saved = `${STRING_LABELS.INR_CURRENCY_SYMBOL}${amount ?? ''}`;
    return `${cart.dicount_coupon_pre_text} ${saved} ${cart.dicount_coupon_post_text}`;
  }

  function press() {
    const context = couponData && !couponData.amount ? COUPON_FAILIURE : COUPON_SUCCESS;
    logClickEvent(EVENTS.COUPON_SAVINGS_POPUP, { screen: LOG_SCREEN_NAME.DEALSELECTION, context });
    closeModal();
  }

  return (
    <ScreenModal
      transparent
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={closeModal}
    >
      <View style={styles.screen}>
        {isCelebrating && <Celebration onEnd={() => setIsCelebrating(false)} />}
        <View style={styles.card}>
          <View style={styles.icon}>{isValid ? <CouponSavingsIcon /> : <InvalidCouponIcon />}</View>
          <IconButton
            type={IconType.close}
            size={12}
            accessibilityLabel="Close"
            handlePress={closeModal}
            customStyle={styles.close}
          />
          <Text testID="offerCodeText" variant="body_B2_Med" textAlign="center">
            {`${code ?? ''} ${isValid ? cart.DISCOUNT_APPLIED : cart.COUPON_FAILED}`.trim()}
          </Text>
          <Text variant="header_H4" color="text_Highest_Emphasis" textAlign="center">
            {outcome()}
          </Text>
          {!isValid && couponType === FLAT && couponData?.coupon === code && (
            <Text textAlign="center">{couponData?.message}</Text>
          )}
          <Button testID="closeModal" onPress={press} style={styles.button}>
            {isValid ? YAY : TRY_AGAIN}
          </Button>
        </View>
      </View>
    </ScreenModal>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.custom.overlay },
  card: {
    width: 0.9 * SCREEN_WIDTH,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    paddingTop: 48,
    borderRadius: 20,
    backgroundColor: COLORS.light.background_Primary,
  },
  icon: { position: 'absolute', top: -32 },
  close: { position: 'absolute', top: 16, right: 16 },
  button: { marginTop: 8 },
});
