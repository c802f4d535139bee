import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useRef } from 'react';
import { FlatList, type FlatListInstance, StyleSheet, View } from 'react-native';
import type { StripDay } from '../../logic/slotDates';
import { SlotSelector } from './SlotSelector';

type Props = { days: StripDay[]; selectedDay: number; onDayChange: (day: number) => void };

const DATE_LIST_ITEM_WIDTH = 90;
const GAP = 12;
const STEP = DATE_LIST_ITEM_WIDTH + GAP;

const Gap = () => <View style={styles.gap} />;

/** The days to choose from, in a row that starts at the selected one. */
export function DayStrip({ days, selectedDay, onDayChange }: Props) {
  const list = useRef<FlatListInstance>(null);
  const isLarge = useIsDesktop();

  const showSelected = () => {
    const at = days.findIndex(({ dateEpoch }) => dateEpoch === selectedDay);
    if (at > 0) list.current?.scrollToOffset({ offset: STEP * at, animated: true });
  };
  return (
    <FlatList
      ref={list}
      horizontal
      data={days}
      extraData={selectedDay}
      keyExtractor={({ dateEpoch }) => String(dateEpoch)}
      renderItem={({ item }) => (
        <SlotSelector
          title={item.label}
          subTitle={item.date}
          isSelected={item.dateEpoch === selectedDay}
          onPress={() => onDayChange(item.dateEpoch)}
          extraStyles={styles.day}
        />
      )}
      getItemLayout={(_, index) => ({ length: DATE_LIST_ITEM_WIDTH, offset: STEP * index, index })}
      ItemSeparatorComponent={Gap}
      onLayout={showSelected}
      showsHorizontalScrollIndicator={isLarge}
      style={styles.strip}
      contentContainerStyle={styles.days}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  days: { paddingHorizontal: 16 },
  day: { width: DATE_LIST_ITEM_WIDTH, minHeight: 56 },
  gap: { width: GAP },
});
