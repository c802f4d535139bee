import { LiteModePayBillIcon, SvgIcon } from '@fervola/design/icons';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS, SCREEN_HEIGHT } from '@fervola/shell/constants';
import { Button } from '@foundation/buttons/Button';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

type Props = {
  title?: string;
  description?: string;
  primaryCtaText?: string;
  secondaryCtaText?: string;
  handlePrimaryButtonPress?: () => void;
  handleSecondaryButtonPress?: () => void;
};

/** Offers to pay a bill over a weak network, for the bottom sheet. */
export function FervolaLiteModePopup({
  title,
  description,
  primaryCtaText,
  secondaryCtaText,
  handlePrimaryButtonPress,
  handleSecondaryButtonPress,
}: Props) {
  const texts = useUpdatedLocalization('NETWORK_POP_UP');

  // The diner counts as asked each time that the popup appears.
  useEffect(() => {
    const { LITE_MODE_ENTER, LITE_MODE_SHOWN_HOME } = LITE_MODE_EVENTS;
    logNRCustomFervolaEvent(LOG_SCREEN_NAME.LITE_MODE_POPUP, LITE_MODE_ENTER, LITE_MODE_SHOWN_HOME);
  });

  return (
    <View testID="parentId" style={styles.content}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <SvgIcon testID="icon" Icon={LiteModePayBillIcon} style={styles.icon} />
        <Text
          testID="titleId"
          variant="header_H3_Black"
          color="text_Highest_Emphasis"
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Text>
        <Text testID="descriptionId" variant="body_B1_Reg" numberOfLines={5} style={styles.description}>
          {`${description ?? ''} `}
          <Text variant="body_B1_Reg" style={styles.quickPay}>
            {texts.QUICK_PAY}
          </Text>{' '}
          <Text testID="des" variant="body_B1_Reg">
            {texts.PAYBILL_DESCRIPTION_END}
          </Text>
        </Text>
      </ScrollView>
      <LinearGradient colors={GRADIENT_COLORS.white_gradient} style={styles.buttons}>
        {!!primaryCtaText && (
          <Button
            testID="primaryCtaId"
            variant="primary"
            buttonSize="large"
            onPress={handlePrimaryButtonPress}
          >
            {primaryCtaText}
          </Button>
        )}
        {!!secondaryCtaText && (
          <Button
            testID="secondaryCtaId"
            variant="secondary"
            buttonSize="large"
            onPress={handleSecondaryButtonPress}
          >
            {secondaryCtaText}
          </Button>
        )}
      </LinearGradient>
    </View>
  );
}

/** On a short phone both buttons only fit without the empty space. */
const IS_SHORT = SCREEN_HEIGHT <= 700;

const styles = StyleSheet.create({
  content: { flexShrink: 1, marginHorizontal: scaleSize(28) },
  icon: { marginTop: IS_SHORT ? 0 : 68 },
  title: {
    marginTop: 36,
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontSize: 24,
    fontWeight: '900',
    letterSpacing: -0.4,
    lineHeight: scaleSize(28),
  },
  description: { marginTop: 12, fontWeight: '400' },
  quickPay: { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD, fontWeight: '700', lineHeight: 22 },
  buttons: {
    width: '100%',
    gap: 20,
    ...(IS_SHORT ? { paddingVertical: 20 } : { height: 300, paddingTop: 74 }),
  },
});
