import { hexToRGB } from '@storefront/design/theme/hexToRGB';
import { rgbToHsl } from '@storefront/design/theme/rgbToHsl';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useMemo } from 'react';

/** Hue, saturation and lightness of the store's brand colour, each from 0 to 1. */
export function useGetHslFromRgb() {
  const color = useTheme().value['color-primary'];
  return useMemo(() => rgbToHsl(hexToRGB(color)), [color]);
}
