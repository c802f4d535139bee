import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useRef } from 'react';
import { FlatList, type FlatListInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StripDay } from '../../logic/slotDates';
import { SlotSelector } from './SlotSelector';

type Props = { days: StripDay[]; selectedDay: number; onDayChange: (day: number) => void };

const DATE_LIST_ITEM_WIDTH = 90;
const GAP = 12;

const Gap = () => <View style={styles.gap} />;

/** The days to choose from, in a row that starts at the selected one. */
export function DayStrip({ days, selectedDay, onDayChange }: Props) {
  const list = useRef<FlatListInstance>(null);
  const isLarge = useIsDesktop();
  const width = DATE_LIST_ITEM_WIDTH * Math.max(1, useWindowDimensions().fontScale);
  const step = width + GAP;

  const showSelected = () => {
    const at = days.findIndex(({ dateEpoch }) => dateEpoch === selectedDay);
    if (at > 0) list.current?.scrollToOffset({ offset: step * at, animated: true });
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
          extraStyles={{ width, minHeight: 56 }}
        />
      )}
      getItemLayout={(_, index) => ({ length: width, offset: step * index, index })}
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
  gap: { width: GAP },
});
