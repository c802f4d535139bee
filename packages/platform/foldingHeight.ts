import type { ViewStyle } from 'react-native';

/**
 * The height of a folding section, which the next layout animation changes. `_height` is that of its content.
 */
export const foldingHeight = (isOpen: boolean, _height: number, _duration: number): ViewStyle => ({
  height: isOpen ? undefined : 0,
});
