import { Celebration } from '@fervola/components/Celebration';
import { GreenTick } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { SuccessPanel } from '@fervola/features/payment/SuccessPanel';
import { useSuccessAnimation } from '@fervola/features/payment/useSuccessAnimation';
import { usePaymentSuccessQuery } from '@fervola/graphql/generated/paymentSuccess';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { SCREENS } from '@fervola/shell/enumerations';
import { isAndroid } from '@fervola/shell/platformFlags';
import { Animated, type ImageStyle, StyleSheet, View } from 'react-native';

type Props = { route: { params?: { orderId?: string; dealCategory?: string; subpage?: string } } };

/** Celebrates a bought deal for a moment, then opens its page. */
export function DealSuccessAnimationScreen({ route: { params = {} } }: Props) {
  const { data, loading, error, refetch } = usePaymentSuccessQuery({
    variables: { orderId: params.orderId },
    notifyOnNetworkStatusChange: true,
  });

  const { successAnimationData, images } = data?.paymentSuccess?.data?.cartInfo ?? {};
  const { totalAmount, amountPaidSuccessfully, title, bottomText1, bottomText2, bottomText3 } =
    successAnimationData ?? {};
  const showBottomTextAnim = !!(bottomText1 || bottomText2 || bottomText3);
  const { paidAmountAnim, yelvoMemberShipActiveAnim, popper, stopPopperAnimation } = useSuccessAnimation({
    loading: loading || !!error,
    data: { ...params, totalBill: totalAmount, sourceScreen: SCREENS.DEAL_SUCCESS_ANIMATION },
    showBottomTextAnim,
  });

  const logoStyle = successAnimationData?.logoStyle as (ImageStyle & Size) | null | undefined;
  return (
    <SuccessPanel testID="dealSuccessAnimation" loading={loading} error={error} refetch={refetch}>
      <Animated.View style={[styles.paid, paidAmountAnim]}>
        <GreenTick />
        <Text variant="subheader_S1_Bold" color="text_Button_Primary">
          {amountPaidSuccessfully}
        </Text>
      </Animated.View>
      {(!!title || showBottomTextAnim) && (
        <Animated.View style={[styles.membership, yelvoMemberShipActiveAnim]}>
          {popper && successAnimationData?.showCongratsConfetti && (
            <Celebration onEnd={stopPopperAnimation} style={styles.confetti} />
          )}
          {!!title && (
            <Text variant="subheader_S1_Bold" color="background_Primary" style={styles.title}>
              {title}
            </Text>
          )}
          {!!bottomText2 && !!bottomText3 && (
            <View style={styles.row}>
              <Text variant="header_H4_Black" color="background_Primary" textAlign="center">
                {bottomText2}
              </Text>
              <ImageWithLoader
                imageUrl={images?.yelvo_logo && formatCloudinaryUrl(images.yelvo_logo, logoStyle?.width)}
                width={logoStyle?.width}
                height={logoStyle?.height}
                customStyles={[styles.logo, logoStyle]}
              />
              <Text variant="header_H4_Black" color="background_Primary" textAlign="center">
                {bottomText3}
              </Text>
            </View>
          )}
        </Animated.View>
      )}
    </SuccessPanel>
  );
}

type Size = { width?: number; height?: number };

const styles = StyleSheet.create({
  paid: { alignItems: 'center', gap: 16 },
  membership: { alignItems: 'center' },
  confetti: { top: 'auto', height: 250 },
  title: { fontFamily: isAndroid ? FONT_CONSTANTS.SACRAMENTO_REGULAR : FONT_CONSTANTS.SACRAMENTO },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 30,
  },
  logo: { marginHorizontal: 6 },
});
