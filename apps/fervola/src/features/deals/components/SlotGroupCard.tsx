import { Icon, IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { getToastMessage } from '@fervola/shell/deals/getToastMessage';
import { showToast } from '@fervola/shell/toast';
import { elevation } from '@platform/elevation';
import { Picture } from '@platform/Picture';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DealCounterContext } from '../DealCounterContext';
import type {
  CombinedOffers,
  DealSlot,
  SlotGroup,
  SlotGroupLabels,
  WidgetName,
} from '../data/buyDealLanding';
import { canSeat } from '../logic/guestLimits';
import { offersOfSlot } from '../logic/offersOfSlot';
import { TimeSlotChip } from './TimeSlotChip';

type Props = SlotGroup & {
  slotGroupData?: SlotGroupLabels;
  restaurantId?: string;
  dealCategory?: string;
  combinedInventoryOffers?: CombinedOffers;
  handleWidgetScroll: (type: WidgetName) => void;
  source?: string;
  selectedDate?: string | null;
};

/** A part of the day, which opens into its times. */
export function SlotGroupCard({
  id,
  subtitle,
  isSlotExpanded,
  availableInventoryCount,
  availableInventoryText,
  slots,
  slotGroupData,
  restaurantId,
  dealCategory,
  combinedInventoryOffers,
  handleWidgetScroll,
  source,
  selectedDate,
}: Props) {
  const { count, selectedSlot, setSlot } = useContext(DealCounterContext);
  const isAvailable = canSeat(availableInventoryCount, count);
  const [isExpanded, setIsExpanded] = useState(isAvailable && !!isSlotExpanded);
  // Groups count from 1.
  const { title: name, icon } = slotGroupData?.[(id ?? 0) - 1] ?? {};
  const isChosen = selectedSlot?.slotGroup === id;

  const close = useEffectEvent(() => {
    setIsExpanded(false);
    if (isChosen) setSlot?.(null);
  });
  useEffect(() => {
    if (!isAvailable) close();
  }, [isAvailable]);

  function toggle() {
    if (isAvailable) setIsExpanded(!isExpanded);
    else showToast(getToastMessage(availableInventoryCount, count, 'slotgroup'));
    const context = convertJsonToString({
      restaurantID: restaurantId,
      slotDetails: name,
      dealLeft: availableInventoryCount,
      source,
      selectedDate,
    });
    const screenName = getDealCategoryScreenName(dealCategory);
    logClickEvent(EVENTS.TOD_SLOT, { screen: screenName, context });
  }

  function selectTimeSlot(slot: DealSlot) {
    const offers = combinedInventoryOffers && offersOfSlot(combinedInventoryOffers, slot.ticketIdCtx);
    setSlot?.({
      slotId: slot.id,
      slotGroup: id,
      reservationTime: slot.slotTime,
      groupName: name,
      genderRatioDetail: slot.genderRatioDetail,
      availableCombinedOffers: offers,
    });
    if (slot.ticketIdCtx && offers?.ticketListings?.some(Boolean)) {
      handleWidgetScroll('CombinedTicketListingInfo');
    }
  }

  const emphasis = isAvailable ? undefined : 'text_Med_Emphasis';
  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
        <Picture
          source={{ uri: formatCloudinaryUrl(icon, 40) }}
          style={[styles.icon, !isAvailable && styles.faint]}
        />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text variant="body_B1_Bold" color={emphasis ?? 'text_Highest_Emphasis'}>
              {name}
            </Text>
            {!!availableInventoryText && (
              <Text variant="body_B3_Med" color={emphasis ?? 'primary'} style={styles.shrinking}>
                {availableInventoryText}
              </Text>
            )}
          </View>
          {!!subtitle && (
            <Text variant="body_B3_Reg" color="text_Med_Emphasis">
              {subtitle}
            </Text>
          )}
        </View>
        <View style={styles.chevron}>
          <Icon type={isExpanded ? IconType.chevronUp : IconType.chevronDown} size={12} />
        </View>
      </Pressable>
      {isExpanded && !!slots?.length && (
        <View role="radiogroup" style={styles.slots}>
          {slots.map(
            (slot, index) =>
              slot && (
                <TimeSlotChip
                  key={slot.id ?? index}
                  slot={slot}
                  index={index}
                  count={count}
                  isSelected={isChosen && selectedSlot?.reservationTime === slot.slotTime}
                  restaurantId={restaurantId}
                  groupName={name}
                  dealCategory={dealCategory}
                  source={source}
                  selectedDate={selectedDate}
                  onSlotSelection={selectTimeSlot}
                />
              ),
          )}
        </View>
      )}
    </View>
  );
}

const { background_Primary, background_Secondary, border_Tertiary } = COLORS.light;

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: border_Tertiary,
    backgroundColor: background_Primary,
    ...elevation(2),
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { width: 40, height: 40 },
  faint: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  chevron: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: background_Secondary,
  },
  slots: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 4, paddingBottom: 8 },
});
