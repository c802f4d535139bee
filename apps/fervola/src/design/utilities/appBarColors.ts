import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { COLORS } from '../theme/colors';

// The app bar of a restaurant's page lies over its pictures; once scrolled, it turns solid ("active").

/** The colour key of an app bar's texts. */
export function getTextFillColor(isActive: boolean, screen?: string) {
  if (screen !== LOG_SCREEN_NAME.RESTAURANT_DETAIL) return 'text_Med_Emphasis';
  return isActive ? 'text_High_Emphasis' : 'background_Primary';
}

/** The colour of an app bar's icons. */
export function getSvgFillColor(isActive: boolean, screen?: string) {
  if (screen !== LOG_SCREEN_NAME.RESTAURANT_DETAIL) return COLORS.custom.overlay;
  return isActive ? COLORS.light.text_High_Emphasis : COLORS.light.background_Primary;
}
