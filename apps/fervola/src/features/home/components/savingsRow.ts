import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet } from 'react-native';

const { border_Tertiary, background_Primary } = COLORS.light;

export const savingsRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: border_Tertiary,
    backgroundColor: background_Primary,
  },
});
