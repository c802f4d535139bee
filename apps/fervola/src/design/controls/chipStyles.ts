import { StyleSheet } from 'react-native';
import { COLORS } from '../theme/colors';

/** The look that the three chips share. */
export const chipStyles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: COLORS.custom.grey15,
    backgroundColor: '#FFFFFF',
  },
  selected: { borderColor: '#02060cbf', backgroundColor: '#F0F0F5' },
  // One line height, so that a chip keeps its size when its variant changes with its state.
  label: { flexShrink: 1, fontSize: 13, lineHeight: 19 },
});
