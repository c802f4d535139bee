import type { ViewStyle } from 'react-native';
import { elevationLevel, SHADOW_COLOR, SHADOW_OPACITY } from './elevationLevel';
import { hexToRGB } from './hexToRGB';

/** A browser draws no `elevation`, whatever platform the app takes itself to run on. */
export function shadow(elevation: number, opacity = SHADOW_OPACITY, color = SHADOW_COLOR): ViewStyle {
  const level = elevationLevel(elevation);
  if (!level) return { boxShadow: 'none' };
  const { red, green, blue } = hexToRGB(color);
  return {
    boxShadow: `0px ${Math.ceil(level / 2)}px ${1.2 * level}px rgba(${red}, ${green}, ${blue}, ${opacity})`,
  };
}
