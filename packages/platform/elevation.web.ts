import type { ViewStyle } from 'react-native';

const alpha = (opacity: number) =>
  Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');

/** A browser doesn't support `elevation`, so this is a CSS shadow. `color` needs six digits. */
export const elevation = (level: number, color = '#000000', opacity = 0.16): ViewStyle => ({
  boxShadow: level ? `0px ${Math.ceil(level / 2)}px ${1.2 * level}px ${color}${alpha(opacity)}` : 'none',
});
