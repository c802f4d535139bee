import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { getDealCategoryScreenName, getDealNoteObjectName } from '@fervola/shell/deals/analyticsNames';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { showToast } from '@fervola/shell/toast';
import { Button } from '@foundation/buttons/Button';
import { elevation } from '@platform/elevation';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DealCounterContext } from '../DealCounterContext';
import type { PayCta } from '../data/buyDealLanding';
import { refuseBooking } from '../logic/guestLimits';
import { priceOf } from '../logic/priceOf';
import { ReminderNoteModal } from './ReminderNoteModal';

type Props = {
  payCta: PayCta;
  restaurantId?: string;
  ticketId?: string;
  dealCategory?: string;
  source?: string;
};

const HEIGHT = 90;
const SLIDE = 700;

/** The deal's price, and the way to the cart; shown from the first guest on. */
export function DealPayCta({ payCta, restaurantId, dealCategory, source }: Props) {
  const { count, dealDetails = {}, selectedSlot } = useContext(DealCounterContext);
  const { dealPrice, dealMinCover, dealMaxCover, dealTitle } = dealDetails;
  const { ticketId: itemId, reminderNote } = selectedSlot ?? {};
  const guests = useUpdatedLocalization('COMMON.guest', { count });
  const { confirmation_button: confirmLabel } = useUpdatedLocalization('BUYDEAL');

  const { bottom } = useSafeAreaInsets();
  const height = HEIGHT + bottom;
  const [offset] = useState(() => new Animated.Value(height));
  const isShown = count > 0;
  useEffect(() => {
    // Without guests the bar is gone, but its offset stays, so that it doesn't slide in again.
    if (isShown) {
      Animated.timing(offset, { toValue: 0, duration: SLIDE, useNativeDriver: NATIVE_DRIVER }).start();
    }
  }, [isShown, offset]);
  if (!isShown) return null;

  function proceedToDealCart() {
    const dealLimits = { min: dealMinCover, max: dealMaxCover };
    const refusal = refuseBooking(count, dealLimits, selectedSlot?.minMaxCover);
    if (refusal) {
      showToast(refusal);
      return;
    }
    handleNavigation(payCta.cta?.link, undefined, undefined, false, {
      restaurantId,
      dealPrice,
      count,
      reservationTime: selectedSlot?.reservationTime,
      groupName: selectedSlot?.groupName,
      id: selectedSlot?.slotId,
      itemId,
      name: dealTitle,
      dealCategory: selectedSlot?.dealCategory || dealCategory,
      source,
    });
    const context = convertJsonToString({
      restaurantID: restaurantId,
      dealID: itemId,
      guests: count,
      slot_details: selectedSlot?.slotId,
      offer_details: itemId,
      dealPrice,
      source,
    });
    const event = EVENTS.DEAL_PROCEED_CLICK(getDealNoteObjectName(dealCategory));
    logClickEvent(event, { screen: getDealCategoryScreenName(dealCategory), context });
  }

  function press() {
    if (!reminderNote) return proceedToDealCart();
    BottomSheetUtils.openModal(
      <ReminderNoteModal
        title={reminderNote.title}
        description={reminderNote.text}
        buttonText={confirmLabel}
        onConfirm={proceedToDealCart}
        restaurantId={restaurantId}
        dealCategory={dealCategory}
      />,
      {
        draggable: false,
        closeOnSwipeDown: false,
        closeOnPressMask: false,
        isCrossVisible: false,
        animationType: 'fade',
        keyboardAvoidingViewEnabled: true,
        customStyles: { childContainer: styles.sheet },
      },
    );
  }

  return (
    <Animated.View
      testID="deal-pay-bar"
      style={[styles.bar, { height, paddingBottom: 16 + bottom, transform: [{ translateY: offset }] }]}
    >
      {!!dealPrice && (
        <View style={styles.price}>
          <Text variant="header_H4_Black" color="text_Highest_Emphasis" numberOfLines={1}>
            {`${STRING_LABELS.INR_CURRENCY_SYMBOL}${priceOf(dealPrice, count)}`}
          </Text>
          <Text variant="body_B3_Med" color="text_Med_Emphasis">
            {`${count} ${guests}`}
          </Text>
        </View>
      )}
      <Button
        variant="positive"
        buttonSize="large"
        isDisabled={!itemId}
        onPress={press}
        style={{ width: dealPrice ? 200 : DEFAULT_WIDTH }}
      >
        {payCta.text}
      </Button>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.light.background_Primary,
    ...elevation(12),
  },
  price: { flex: 1, gap: 2, marginRight: 12 },
  sheet: { padding: 0 },
});
