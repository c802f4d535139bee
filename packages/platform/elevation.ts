import type { ViewStyle } from 'react-native';

/**
 * The shadow of a view at the height `level` above the page. Android computes its size and strength itself.
 */
export const elevation = (level: number, color = '#000000', _opacity?: number): ViewStyle => ({
  elevation: level,
  shadowColor: color,
});
