import { hexToRGB } from '@storefront/design/theme/hexToRGB';
import { rgbToHsl } from '@storefront/design/theme/rgbToHsl';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useMemo } from 'react';

/** Returns a function that makes colours in the hue of the store's brand; greys when the brand has no hue. */
export function useBrandTint() {
  const color = useTheme().value['color-primary'];
  const [hue, saturation] = useMemo(() => rgbToHsl(hexToRGB(color)), [color]);
  return (percent: number, lightness: number, alpha = 1) =>
    `hsla(${hue * 360}, ${saturation && percent}%, ${lightness}%, ${alpha})`;
}
