import type { ViewStyle } from 'react-native';

/** The shadow of a view that stands `level` above the page; Android works out its size and strength by itself. */
export const elevation = (level: number, color = '#000000', _opacity?: number): ViewStyle => ({
  elevation: level,
  shadowColor: color,
});
