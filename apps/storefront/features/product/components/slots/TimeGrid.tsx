import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Text } from '@storefront/design/text/Text';
import type { AppointmentSlot } from '@storefront/features/cart/data/LocalCart';
import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { calculateItemSize } from '../../logic/slotDates';
import { LABELS } from './copies';
import { SLOT_FORM_WIDTH } from './SlotSelectionScreenLoader';
import { SlotSelector } from './SlotSelector';

type Props = {
  times: AppointmentSlot[];
  /** In seconds since the epoch. */
  selectedTime: number;
  onTimeChange: (time: number) => void;
};

const [LEAST_COLUMNS, MOST_COLUMNS] = [2, 4];
/** The width of a time and its gap, with the phone's usual type. */
const COLUMN_WIDTH = 72;

export function TimeGrid({ times, selectedTime, onTimeChange }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const isLarge = useIsDesktop();
  const formWidth = useSelectScreen({ lg: SLOT_FORM_WIDTH, md: SLOT_FORM_WIDTH, default: width });
  const fitting = Math.floor(formWidth / (COLUMN_WIDTH * fontScale));
  const columns = Math.max(LEAST_COLUMNS, Math.min(fitting, MOST_COLUMNS));
  const size = calculateItemSize(formWidth, columns);
  return (
    <FlatList
      // A list can't change its number of columns.
      key={columns}
      data={times}
      extraData={[selectedTime, size]}
      numColumns={columns}
      keyExtractor={({ start }) => String(start)}
      renderItem={({ item: { start } }) => (
        <SlotSelector
          title={convertToReadableDateAndTime(start, 'hh:mm a')}
          isSelected={start === selectedTime}
          onPress={() => onTimeChange(start)}
          // No padding, for lack of room on a narrow phone.
          extraStyles={{ width: size, paddingHorizontal: 0 }}
        />
      )}
      ListEmptyComponent={
        <Text category="b1" weight="bold" style={styles.none}>
          {LABELS.ALL_SLOTS_BOOKED}
        </Text>
      }
      showsVerticalScrollIndicator={isLarge}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  row: { gap: 12 },
  none: { marginTop: 48, textAlign: 'center' },
});
