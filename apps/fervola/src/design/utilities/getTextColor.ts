import { COLORS } from '../theme/colors';

const TEXT_COLORS: Partial<Record<string, string>> = {
  positive: 'text_Button_Primary',
  primary: 'text_Button_Primary',
  secondary: 'text_Button_Secondary',
};

/** The colour key of a button's label. */
export function getTextColor(variant?: string | null, isDisabled?: boolean) {
  if (isDisabled) return 'text_Button_Disabled';
  return TEXT_COLORS[variant ?? ''] ?? 'text_Button_Tertiary';
}

/** The label's colour where the app overrides the theme; undefined keeps the caller's own. */
export const getBrenzoTextColor = (variant?: string | null) =>
  variant === 'secondary' ? COLORS.custom.orange : undefined;
