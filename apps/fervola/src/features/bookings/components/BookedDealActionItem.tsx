import { ArrowRightIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { getBookinSuccessObjectName, getBookinSuccessScreenName } from '@fervola/shell/deals/analyticsNames';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Pressable, StyleSheet } from 'react-native';
import type { BookedWidgetData } from '../logic/bookedDeal';

type Props = { dealData?: BookedWidgetData<'ActionItem'> | null; orderId?: string; dealCategory: string };

/** An action of a booking, such as opening its restaurant. */
export function BookedDealActionItem({ dealData, orderId, dealCategory }: Props) {
  const link = dealData?.cta?.link;

  function follow() {
    const screen = getBookinSuccessScreenName(dealCategory);
    const event = EVENTS.BOOKED_RESTAURANT_CLICK(getBookinSuccessObjectName(dealCategory));
    logClickEvent(event, { screen, context: orderId });
    handleNavigation(link, undefined, undefined, false, { refreshData: true });
  }

  return (
    <Pressable
      testID="bookedDealActionItem"
      accessibilityRole="link"
      disabled={!link}
      onPress={follow}
      style={styles.row}
    >
      <Text variant="header_H5" color={COLORS.custom.orange} style={styles.text}>
        {dealData?.text}
      </Text>
      <ArrowRightIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    marginHorizontal: 20,
    paddingRight: 20,
    borderRadius: 12,
    backgroundColor: COLORS.light.background_Button_Secondary,
  },
  text: { flexShrink: 1, padding: 20 },
});
