import { ScreenModal } from '@fervola/design/ScreenModal';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { Button } from '@foundation/buttons/Button';
import { useIsRead } from '@platform/useIsRead';
import { StyleSheet, View } from 'react-native';
import type { BookedWidgetData } from '../logic/bookedDeal';

type Props = {
  isVisible: boolean;
  data?: BookedWidgetData<'DealsTextBanner'>['popUp'];
  analyticsContext: object;
  closeModal: () => void;
  handleCancelPress: () => void;
};

/** Asks before a booking is cancelled; only a press on one of the answers closes the popup. */
export function CancelBookingPopUp({
  isVisible,
  data,
  analyticsContext,
  closeModal,
  handleCancelPress,
}: Props) {
  const texts = useUpdatedLocalization('BOOKED-DEAL-DETAIL').CANCELLED_POP_UP;
  const { header, cta } = data ?? {};
  const isRead = useIsRead(isVisible);

  function answer(action: 'yes' | 'no') {
    if (action === 'yes') handleCancelPress();
    else closeModal();
    logClickEvent(EVENTS.CANCEL_BOOKING_POP_UP, {
      screen: LOG_SCREEN_NAME.BOOKING_SUCCESS,
      context: convertJsonToString({ ...analyticsContext, action }),
    });
  }

  return (
    <ScreenModal transparent visible={isVisible} animationType="slide" statusBarTranslucent>
      <View style={styles.screen}>
        <View testID="cancelBookingPopUp" accessibilityViewIsModal style={styles.box}>
          <Text variant="header_H4_Black" accessibilityRole="header">
            {header?.title || texts.title}
          </Text>
          {!!header?.subtitle && (
            <Text variant="body_B2_Reg" color="text_Med_Emphasis">
              {header.subtitle}
            </Text>
          )}
          <View style={styles.buttons}>
            <Button variant="secondary" onPress={() => isRead() && answer('yes')} style={styles.button}>
              <Text variant="button_Text_BT3" color={COLORS.custom.orange}>
                {cta?.[0]?.text || texts.cancel}
              </Text>
            </Button>
            <Button onPress={() => answer('no')} style={[styles.button, styles.keep]}>
              {cta?.[1]?.text || texts.dontCancel}
            </Button>
          </View>
        </View>
      </View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.custom.overlay },
  box: {
    width: '75%',
    gap: 24,
    paddingTop: 24,
    paddingBottom: 18,
    paddingHorizontal: 25,
    borderRadius: 20,
    backgroundColor: COLORS.custom.white,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginHorizontal: -10 },
  button: { flex: 1 },
  keep: { borderRadius: 15, backgroundColor: COLORS.custom.orange },
});
