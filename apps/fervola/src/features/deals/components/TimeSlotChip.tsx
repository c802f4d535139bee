import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { getToastMessage } from '@fervola/shell/deals/getToastMessage';
import { showToast } from '@fervola/shell/toast';
import { elevation } from '@platform/elevation';
import { Pressable, StyleSheet } from 'react-native';
import type { DealSlot } from '../data/buyDealLanding';

type Props = {
  slot: DealSlot;
  index: number;
  /** Guests. */
  count: number;
  isSelected: boolean;
  restaurantId?: string;
  groupName?: string | null;
  dealCategory?: string;
  source?: string;
  selectedDate?: string | null;
  onSlotSelection: (slot: DealSlot) => void;
};

/** One time of the day. Only too few seats make it unavailable; at 0 its offers say what is left. */
export function TimeSlotChip({
  slot,
  index,
  count,
  isSelected,
  restaurantId,
  groupName,
  dealCategory,
  source,
  selectedDate,
  onSlotSelection,
}: Props) {
  const { time, subText, availableInventoryCount: seats } = slot;
  const isUnavailable = !!seats && seats < count;
  const isMarked = isSelected && !isUnavailable;

  function press() {
    if (isUnavailable) showToast(getToastMessage(seats, count, 'slot'));
    else onSlotSelection(slot);
    const context = convertJsonToString({
      restaurantID: restaurantId,
      slotDetails: groupName,
      time,
      discount: subText,
      source,
      selectedDate,
    });
    const screenName = getDealCategoryScreenName(dealCategory);
    logClickEvent(EVENTS.TOD_SLOT_TIME, { screen: screenName, position: index + 1, context });
  }

  return (
    <Pressable
      testID="time-slot"
      accessibilityRole="radio"
      aria-checked={isMarked}
      onPress={press}
      style={[styles.chip, isUnavailable ? styles.faint : styles.raised, isMarked && styles.marked]}
    >
      <Text variant="body_B3_Med" color={isMarked ? 'text_Button_Secondary' : 'text_High_Emphasis'}>
        {time}
      </Text>
      {!!subText && (
        <Text
          variant="captionText"
          color={isMarked ? 'text_Button_Secondary' : 'text_Med_Emphasis'}
          numberOfLines={1}
        >
          {subText}
        </Text>
      )}
    </Pressable>
  );
}

const { background_Primary, border_Secondary, primary, primary_Sub } = COLORS.light;

const styles = StyleSheet.create({
  chip: {
    width: Math.max(76, (WINDOW_WIDTH - 160) / 3),
    height: 40,
    margin: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  raised: elevation(2),
  faint: { opacity: 0.5 },
  marked: { borderColor: primary, backgroundColor: primary_Sub },
});
