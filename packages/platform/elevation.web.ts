import type { ViewStyle } from 'react-native';

/** A browser draws no `elevation`. */
export const elevation = (level: number): ViewStyle => ({
  boxShadow: `0px ${Math.ceil(level / 2)}px ${1.2 * level}px rgba(0, 0, 0, 0.16)`,
});
