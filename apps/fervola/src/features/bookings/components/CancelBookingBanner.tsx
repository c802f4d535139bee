import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BookedWidgetData } from '../logic/bookedDeal';
import { CancelBookingPopUp } from './CancelBookingPopUp';

type Props = {
  data?: BookedWidgetData<'DealsTextBanner'> | null;
  orderId?: string;
  dealCategory: string;
  isCancelling: boolean;
  handleCancelPress: () => void;
};

const { BOOKING_SUCCESS } = LOG_SCREEN_NAME;

/** The way to cancel a booking, which asks first. */
export function CancelBookingBanner({ data, orderId, dealCategory, isCancelling, handleCancelPress }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const { textData, action, popUp } = data ?? {};
  const analyticsContext = { bookingId: orderId, dealCategory };
  const close = () => setIsAsking(false);

  function ask() {
    setIsAsking(true);
    const context = convertJsonToString(analyticsContext);
    logClickEvent(EVENTS.CANCEL_BOOKING, { screen: BOOKING_SUCCESS, context });
  }

  return (
    <>
      <Pressable
        testID="cancelBookingBanner"
        accessibilityRole="button"
        aria-busy={isCancelling}
        disabled={isCancelling}
        onPress={ask}
        style={styles.banner}
      >
        <View style={styles.line} />
        <View style={styles.row}>
          <Text variant="body_B1_Reg" color={textData?.titleColor || 'primary'} style={styles.title}>
            {textData?.title}
          </Text>
          {isCancelling ? (
            <ActivityIndicator />
          ) : (
            <Text variant="body_B1_Bold" color={action?.metaInfo?.ctaTextColor || COLORS.custom.orange}>
              {action?.text}
            </Text>
          )}
        </View>
      </Pressable>
      <CancelBookingPopUp
        isVisible={isAsking}
        data={popUp}
        analyticsContext={analyticsContext}
        closeModal={close}
        handleCancelPress={() => {
          close();
          handleCancelPress();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: 20, marginHorizontal: 20 },
  line: { height: 1, backgroundColor: COLORS.custom.separatorColourGrey },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 25,
  },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 18, fontWeight: '500', letterSpacing: -0.3 },
});
