import { elevation } from '@platform/elevation';
import { platformOS } from '@platform/platformOS';
import type { ViewStyle } from 'react-native';

export const HIGHEST_LEVEL = 24;

export const elevationLevel = (level: number) => Math.min(Math.max(level, 0), HIGHEST_LEVEL);

/** The platform's shadow for a level from 0 (none) to 24. */
export function shadow(wanted: number, opacity = 0.12, color = '#02060C'): ViewStyle {
  const level = elevationLevel(wanted);
  if (platformOS !== 'ios') return elevation(level, color, opacity);
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: Math.ceil(level / 2) },
    shadowOpacity: level ? opacity : 0,
    shadowRadius: 1.2 * level,
  };
}
