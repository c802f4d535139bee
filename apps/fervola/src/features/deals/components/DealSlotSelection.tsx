import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { SmartList, type SmartListHandle } from '@fervola/components/SmartList';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { SCREEN_WIDTH, VIEWABILITY_CONFIG, WINDOW_HEIGHT } from '@fervola/shell/constants';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DealCounterContext } from '../DealCounterContext';
import type { CombinedOffers, DealDates, SlotGroupLabels, WidgetName } from '../data/buyDealLanding';
import { firstDateFor } from '../logic/guestLimits';
import { type DateChoice, DealDateTile } from './DealDateTile';
import { DealSlotsShimmer } from './DealSlotsShimmer';
import { SlotGroupCard } from './SlotGroupCard';

type Props = {
  data: DealDates;
  slotGroupData?: SlotGroupLabels;
  /** How many dates came with slots of their own. */
  dateCount: number;
  fetchSelectedDateData: (date?: string | null) => void;
  isSlotsLoading: boolean;
  restaurantId?: string;
  backgroundImage?: string | null;
  dealCategory?: string;
  combinedInventoryOffers?: CombinedOffers;
  handleWidgetScroll: (type: WidgetName) => void;
  source?: string;
};

/** The dates of a deal, and the slots of the chosen one. */
export function DealSlotSelection({
  data,
  slotGroupData,
  dateCount,
  fetchSelectedDateData,
  isSlotsLoading,
  restaurantId,
  backgroundImage,
  dealCategory,
  source,
  ...offers
}: Props) {
  const { count, selectedDate: chosen, ...counter } = useContext(DealCounterContext);
  const strip = useRef<SmartListHandle>(null);
  const screenName = getDealCategoryScreenName(dealCategory);
  const dates = data.dates?.filter(date => date !== null) ?? [];
  const selected = dates.findIndex(({ time }) => time === chosen);
  const selectedDate = dates[selected];
  /** The chosen date is no longer offered: the diner chooses again. */
  const isGone = chosen !== undefined && !selectedDate;
  const hasGuests = count > 0;

  function handleDateSelection({ index, time, subtext, allowFetch }: DateChoice) {
    counter.resetSlotSelection?.();
    const isLoaded = index < dateCount && dateCount !== 1 && !!dates[index]?.slotGroups;
    if (allowFetch && !isLoaded) fetchSelectedDateData(time);
    counter.setSelectedDate?.(time);
    const context = convertJsonToString({
      restaurantID: restaurantId,
      date: dates[index]?.date,
      offers_applicable: subtext ?? '',
      source,
    });
    logClickEvent(EVENTS.WHEN_VISITING_CLICK, { screen: screenName, position: index + 1, context });
  }

  function choose(index: number) {
    const date = dates[index];
    if (date) handleDateSelection({ ...date, index, allowFetch: !date.slotGroups });
  }
  // The slot that was chosen before the page was loaded again may have sold out.
  useOnMount(() => choose(selected));

  const followDates = useEffectEvent(() => {
    if (isGone) counter.resetSlotSelection?.();
    if (chosen === undefined) choose(firstDateFor(count, dates));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list may have room where the last had none.
  useEffect(() => followDates(), [data.dates]);

  const showSelected = useEffectEvent(() => {
    if (selected > 0) strip.current?.scrollToIndex({ index: selected, animated: true });
  });
  useEffect(() => {
    if (hasGuests) showSelected();
  }, [hasGuests]);

  const seats = selectedDate?.availableInventoryCount;
  const publishSeats = useEffectEvent(() => counter.setDealDetails?.({ selectedDateInventory: seats }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the guest counter stops at the date's seats.
  useEffect(() => publishSeats(), [selected, seats]);

  useOnMount(() => {
    const offerDates = dates.map(({ date, inventorySoldOut, subtext }) => ({
      isSoldOut: !!inventorySoldOut,
      date,
      discount: subtext,
    }));
    const context = convertJsonToString({ restaurantId, offerDates, source });
    logImpression(EVENTS.WHEN_VISITING_VIEW, { screen: screenName, position: 0, context });
  });

  const groups = selectedDate?.slotGroups?.filter(group => group !== null) ?? [];
  return (
    <View style={[styles.section, !hasGuests && styles.picture]}>
      {!!backgroundImage && (
        <Picture
          source={{ uri: formatCloudinaryUrl(backgroundImage, SCREEN_WIDTH) }}
          resizeMode="cover"
          style={styles.background}
        />
      )}
      {hasGuests && (
        <View style={styles.card}>
          <Text variant="header_H5" color="text_Highest_Emphasis" accessibilityRole="header">
            {data.title}
          </Text>
          <View style={styles.strip}>
            <SmartList
              ref={strip}
              testID="deal-dates"
              role="radiogroup"
              horizontal
              dataList={dates}
              dependencies={[selected, dates]}
              initialNumToRender={10}
              parentContainerStyle={styles.dates}
              customViewablityConfigs={[
                {
                  viewabilityConfig: VIEWABILITY_CONFIG,
                  onViewableItemsChanged({ changed }) {
                    const position = (changed[0]?.index ?? 0) + 1;
                    logImpression(EVENTS.WHEN_VISITING_SCROLL, {
                      screen: screenName,
                      position,
                      context: restaurantId,
                    });
                  },
                },
              ]}
              renderItem={({ item, index }) => (
                <DealDateTile
                  {...item}
                  index={index}
                  isSelected={index === selected}
                  handleDateSelection={handleDateSelection}
                />
              )}
            />
          </View>
          {isSlotsLoading && <DealSlotsShimmer />}
          {groups.length > 0 && (
            <View>
              <Text variant="body_B2_Med" color="text_High_Emphasis" style={styles.slotTitle}>
                {data.slotTitle}
              </Text>
              {groups.map(group => (
                <SlotGroupCard
                  key={`${chosen}/${group.id}`}
                  {...group}
                  {...offers}
                  slotGroupData={slotGroupData}
                  restaurantId={restaurantId}
                  dealCategory={dealCategory}
                  source={source}
                  selectedDate={selectedDate?.date}
                />
              ))}
            </View>
          )}
          {!groups.length && !isSlotsLoading && !isGone && (
            <ErrorComponent
              hasButton={!!selectedDate}
              handleClick={() => fetchSelectedDateData(selectedDate?.time)}
              containerStyle={styles.empty}
            />
          )}
        </View>
      )}
    </View>
  );
}

const BACKGROUND_HEIGHT = WINDOW_HEIGHT - 300;
const BACKGROUND_REACH = 16;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { height: BACKGROUND_HEIGHT - BACKGROUND_REACH },
  background: {
    position: 'absolute',
    top: -BACKGROUND_REACH,
    left: 0,
    right: 0,
    height: BACKGROUND_HEIGHT,
  },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.light.background_Primary },
  strip: { marginHorizontal: -16 },
  // Badges hang over the lower edge of their date.
  dates: { gap: 10, paddingHorizontal: 16, paddingTop: 2, paddingBottom: 14 },
  slotTitle: { marginBottom: 12 },
  empty: { paddingVertical: 24 },
});
