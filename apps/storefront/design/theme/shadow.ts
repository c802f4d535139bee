import { platformOS } from '@platform/platformOS';
import type { ViewStyle } from 'react-native';
import { elevationLevel, SHADOW_COLOR, SHADOW_OPACITY } from './elevationLevel';

/** The platform's shadow for a level from 0 (none) to 24. */
export function shadow(elevation: number, opacity = SHADOW_OPACITY, color = SHADOW_COLOR): ViewStyle {
  const level = elevationLevel(elevation);
  if (platformOS === 'android') return { elevation: level, shadowColor: color };
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: Math.ceil(level / 2) },
    shadowOpacity: level ? opacity : 0,
    shadowRadius: 1.2 * level,
  };
}
