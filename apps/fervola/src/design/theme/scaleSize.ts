import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { PixelRatio } from 'react-native';

const DESIGN_WIDTH = 375;

/** A size of the 375 wide design on this window. */
export function scaleSize(size: number) {
  const scaled = (WINDOW_WIDTH / DESIGN_WIDTH) * size;
  // Rounding down would turn a hairline into nothing.
  return scaled < 1 ? scaled : Math.floor(scaled);
}

/** A font size under the phone's font scale. */
export const scaleFont = (size: number) => Math.floor(size * PixelRatio.getFontScale());
