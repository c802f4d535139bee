import type { ViewStyle } from 'react-native';

/** The height of a section that folds; the next layout animation moves it. `_height` is that of its content. */
export const foldingHeight = (isOpen: boolean, _height: number, _duration: number): ViewStyle => ({
  height: isOpen ? undefined : 0,
});
