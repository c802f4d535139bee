import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { isAndroid } from '@fervola/shell/platformFlags';
import { ImageBackground } from '@platform/ImageBackground';
import { Picture } from '@platform/Picture';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Words = string | null;
type Props = {
  totalAmount?: Words;
  titleText?: Words;
  /** May hold markup. */
  subtitle?: Words;
  subtitleCta?: Words;
  tip?: Words;
  /** The savings by a membership that was bought with the bill. */
  subscriptionValue?: Words;
  background_image?: Words;
  tolq_logo?: Words;
  dealStatus?: Words;
  sourceScreen?: string;
  customImageBgStyle?: StyleProp<ViewStyle>;
  customChildNodeStyle?: StyleProp<ViewStyle>;
  orderJobId?: Words;
};

/** Says in large type that the payment succeeded. */
export function SuccessBanner({
  totalAmount,
  titleText,
  subtitle,
  subtitleCta,
  tip,
  subscriptionValue,
  background_image,
  tolq_logo,
  dealStatus,
  sourceScreen,
  customImageBgStyle,
  customChildNodeStyle,
  orderJobId,
}: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const RUPEE = texts.INR_CURRENCY_SYMBOL;
  const isBooking = sourceScreen === AppRoutes.BookedDealScreens.BookedDealDetail;

  function followSubtitle() {
    handleNavigation(subtitleCta);
    logClickEvent(EVENTS.BENEFITS_CLICK, {
      screen: LOG_SCREEN_NAME.PAYMENT_SUCCESS,
      context: orderJobId ?? undefined,
    });
  }

  return (
    <View style={isBooking ? styles.booking : styles.bill}>
      <ImageBackground
        source={background_image ? { uri: formatCloudinaryUrl(background_image) } : undefined}
        resizeMode="cover"
        style={[styles.picture, customImageBgStyle]}
      >
        <View style={[styles.words, customChildNodeStyle]}>
          <View style={styles.status}>
            {!!tolq_logo && (
              <Picture
                source={{ uri: formatCloudinaryUrl(tolq_logo, 71) }}
                resizeMode="contain"
                style={styles.logo}
              />
            )}
            <Text style={styles.statusText}>{dealStatus || texts.BILL_CLEARED}</Text>
          </View>
          {!!totalAmount && (
            <View>
              <Text style={styles.amount}>{`${RUPEE}${totalAmount}`}</Text>
              <View style={[styles.rule, { marginTop: isBooking ? 3 : -3 }]} />
            </View>
          )}
          {!!titleText && (
            <Text variant="header_H4" color="positive" textAlign="center" style={styles.title}>
              {titleText}
            </Text>
          )}
          {!!subtitle && (
            <Pressable
              disabled={!subtitleCta}
              accessibilityRole={subtitleCta ? 'link' : undefined}
              onPress={followSubtitle}
            >
              <Text
                variant="body_B3_Reg"
                color="positive"
                textAlign="center"
                allowParser
                parserDictionary={TAGS}
              >
                {subtitle}
              </Text>
            </Pressable>
          )}
          {!!tip && tip !== '0' && (
            <Text variant="body_B2_Med" textAlign="center" style={styles.extra}>
              {`${texts.TIP_INCLUDING} ${RUPEE}${tip} ${texts.AS_TIP}`}
            </Text>
          )}
          {!!subscriptionValue && (
            <Text variant="body_B2_Med" textAlign="center" style={styles.extra}>
              {`+${RUPEE}${subscriptionValue} ${texts.SUBSCRIPTION_PLAN_TEXT}`}
            </Text>
          )}
        </View>
      </ImageBackground>
    </View>
  );
}

const tagged = (style: object) => ({
  tag: Text,
  props: { variant: 'body_B3_Reg', color: 'positive', style },
});
const TAGS = {
  b: tagged({}),
  u: tagged({ textDecorationLine: 'underline' }),
  s: tagged({ textDecorationLine: 'line-through' }),
};
const GREEN = COLORS.custom.dark_green;

const styles = StyleSheet.create({
  bill: { marginTop: -10, alignItems: 'center' },
  booking: { marginTop: 150, height: 200, alignItems: 'center' },
  picture: { width: '100%' },
  words: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, marginTop: 20 },
  logo: { width: 71, height: 24 },
  statusText: {
    fontFamily: isAndroid ? FONT_CONSTANTS.SACRAMENTO_REGULAR : FONT_CONSTANTS.SACRAMENTO,
    fontSize: 35,
    lineHeight: 51,
    letterSpacing: 0.3,
    color: GREEN,
  },
  amount: {
    fontFamily: isAndroid
      ? FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK
      : FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontSize: 64,
    lineHeight: 70,
    textAlign: 'center',
    color: GREEN,
  },
  rule: { height: 2, backgroundColor: GREEN },
  title: { marginTop: 14 },
  extra: { marginTop: 6 },
});
