import type { ViewStyle } from 'react-native';
import type { useTheme } from '../theme/ThemeProvider';
import { type ButtonVariant, buttonColors } from './buttonColors';

export const BUTTON_RADIUS = 12;

/** The style of a button in the colours of its variant, with room for its label at any font size. */
export function buttonStyle(
  colors: ReturnType<typeof useTheme>['colors'],
  variant: ButtonVariant,
  isDisabled?: boolean,
): ViewStyle {
  const { fill, border } = buttonColors(variant, isDisabled);
  return {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: BUTTON_RADIUS,
    backgroundColor: fill && colors[fill],
    ...(border && { borderWidth: 1, borderColor: colors[border] }),
  };
}
