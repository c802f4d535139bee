import { Celebration } from '@fervola/components/Celebration';
import { Currency, Ticker } from '@fervola/components/Ticker';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { usePaymentSuccessQuery } from '@fervola/graphql/generated/paymentSuccess';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { FONT_CONSTANTS, PAYMENT_CONSTANT } from '@fervola/shell/constants';
import { SCREENS } from '@fervola/shell/enumerations';
import { isAndroid } from '@fervola/shell/platformFlags';
import { EMOJI_GLASS } from '@foundation/animations/emojiGlass';
import { LottieView } from '@platform/LottieView';
import { Animated, StyleSheet, View } from 'react-native';
import { MembershipLogo } from './components/SuccessBenefitCards';
import { SuccessPanel } from './SuccessPanel';
import { useSuccessAnimation } from './useSuccessAnimation';

type Props = { route: { params?: { orderId?: string } } };

const { PAYMENT_SUCCESS_ANIMATION: NAME } = SCREENS;
const ROLL = 900;

/** Celebrates a paid bill for a moment. */
export function PaymentSuccessAnimationScreen({ route }: Props) {
  const orderId = route.params?.orderId;
  const { data, loading, error, refetch } = usePaymentSuccessQuery({
    variables: { orderId },
    notifyOnNetworkStatusChange: true,
  });
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  usePageLoadLogging(NAME, data, error);

  const cart = data?.paymentSuccess?.data?.cartInfo;
  const { totalBill, totalSavings, totalSavingsRaw, totalSavingsAnim, images, successAnimationData } =
    cart ?? {};
  const animation = useSuccessAnimation({
    loading: loading || !!error,
    data: { totalBill, totalSavings, totalSavingsRaw, totalSavingsAnim, orderId, sourceScreen: NAME },
  });

  const logoStyles = cart?.yelvoLogoStyle as { successAnimationYelvoStyle?: { height?: number } } | null;
  return (
    <SuccessPanel loading={loading} error={error} refetch={refetch}>
      <Animated.View style={[styles.paid, animation.paidAmountAnim]}>
        <ImageWithLoader imageUrl={formatCloudinaryUrl(images?.tick_image, 45)} width={45} height={45} />
        <Text variant="subheader_S1_Bold" color="text_Button_Primary" style={styles.paidText}>
          {`${texts.INR_CURRENCY_SYMBOL}${cart?.paidAmount ?? ''} ${texts.PAID_SUCCESSFULL}`}
        </Text>
        <View style={styles.savings}>
          {animation.popper && <Celebration onEnd={animation.stopPopperAnimation} style={styles.confetti} />}
          {animation.startTicker ? (
            <LottieView source={EMOJI_GLASS as never} autoPlay loop={false} style={styles.emoji} />
          ) : (
            <View style={styles.emoji} />
          )}
          <Animated.View style={animation.savingsAmountAnim}>
            <Ticker duration={ROLL} textStyle={AMOUNT}>
              <Currency rotateItems={PAYMENT_CONSTANT.currencies} />
              {animation.amountToAnimate}
            </Ticker>
          </Animated.View>
          {successAnimationData && (
            <Animated.View style={[styles.words, animation.savingsTextAnim]}>
              <Words>{successAnimationData.bottomText1}</Words>
              {!!successAnimationData.bottomText2 && (
                <View style={styles.row}>
                  <Words>{successAnimationData.bottomText2}</Words>
                  {cart?.userStatus && (
                    <MembershipLogo
                      url={images?.yelvo_logo}
                      height={logoStyles?.successAnimationYelvoStyle?.height ?? 20}
                    />
                  )}
                </View>
              )}
              <Words>{successAnimationData.bottomText3}</Words>
            </Animated.View>
          )}
        </View>
      </Animated.View>
    </SuccessPanel>
  );
}

const Words = ({ children }: { children?: string | null }) =>
  children ? (
    <Text variant="header_H3_Reg" color="text_Button_Primary" textAlign="center">
      {children}
    </Text>
  ) : null;

const AMOUNT = {
  fontSize: 60,
  color: COLORS.light.text_Button_Primary,
  fontWeight: '900',
  fontFamily: isAndroid
    ? FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK
    : FONT_CONSTANTS.BASIS_GROTESQUE_PRO_REGULAR,
} as const;

const styles = StyleSheet.create({
  paid: { alignItems: 'center' },
  paidText: { marginTop: 16 },
  savings: { width: '100%', alignItems: 'center', marginTop: 20 },
  confetti: { height: 250 },
  emoji: { width: 100, height: 80 },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 3, paddingHorizontal: 30 },
  row: { flexDirection: 'row', alignItems: 'center' },
});
