import type { ViewStyle } from 'react-native';
import { HIGHEST_LEVEL, shadow } from './shadow';

/** Shadow styles by level. */
export const ElevationValue = Object.fromEntries(
  Array.from({ length: HIGHEST_LEVEL + 1 }, (_, level) => [level, shadow(level)]),
) as Record<number, ViewStyle>;
