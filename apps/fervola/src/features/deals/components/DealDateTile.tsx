import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { getToastMessage } from '@fervola/shell/deals/getToastMessage';
import { showToast } from '@fervola/shell/toast';
import { elevation } from '@platform/elevation';
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DealCounterContext } from '../DealCounterContext';
import type { DealDate } from '../data/buyDealLanding';
import { canSeat } from '../logic/guestLimits';

export type DateChoice = Pick<DealDate, 'time' | 'subtext'> & { index: number; allowFetch: boolean };

type Props = Omit<DealDate, '__typename' | 'slotGroups'> & {
  index: number;
  isSelected: boolean;
  handleDateSelection: (choice: DateChoice) => void;
};

/** One date of the strip, greyed when it has no room for the guests. */
export function DealDateTile({
  day,
  date,
  availableInventoryCount,
  inventorySoldOut,
  time,
  subtext,
  index,
  isSelected,
  handleDateSelection,
}: Props) {
  const { count } = useContext(DealCounterContext);
  const isAvailable = canSeat(availableInventoryCount, count);

  function press() {
    if (!isAvailable) showToast(getToastMessage(availableInventoryCount, count, 'date'));
    else if (!isSelected) handleDateSelection({ index, time, subtext, allowFetch: true });
  }

  const color = isSelected
    ? 'background_Button_Primary'
    : isAvailable
      ? 'text_Highest_Emphasis'
      : 'text_Low_Emphasis';
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={press}
      style={[styles.tile, isAvailable && styles.available, isSelected && styles.selected]}
    >
      <Text testID="deal-day" variant="body_B3_Reg" color={color} numberOfLines={1}>
        {day}
      </Text>
      <Text testID="deal-date" variant="body_B2_Bold" color={color} numberOfLines={1}>
        {date}
      </Text>
      {!isAvailable && inventorySoldOut ? (
        <Badge text={inventorySoldOut} color="negative" fill={negative_Sub} />
      ) : (
        !!subtext && <Badge text={subtext} color="background_Primary" fill={positive} />
      )}
    </Pressable>
  );
}

const Badge = ({ text, color, fill }: { text: string; color: string; fill: string }) => (
  <View style={styles.badgePlace}>
    <View testID="deal-sold-out" style={[styles.badge, { backgroundColor: fill }]}>
      <Text variant="captionText" color={color} numberOfLines={1} style={styles.bold}>
        {text}
      </Text>
    </View>
  </View>
);

const {
  positive,
  negative_Sub,
  primary_Sub,
  background_Primary,
  background_Button_Primary,
  border_Secondary,
} = COLORS.light;

const styles = StyleSheet.create({
  tile: {
    width: 60,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  available: elevation(2),
  selected: { borderColor: background_Button_Primary, backgroundColor: primary_Sub },
  badgePlace: { position: 'absolute', left: -4, right: -4, bottom: -9, alignItems: 'center' },
  badge: { maxWidth: '100%', paddingHorizontal: 6, paddingVertical: 3, borderRadius: 9 },
  bold: { fontWeight: '700' },
});
