import { useGetHslFromRgb } from './useGetHslFromRgb';

/** Makes colours in the hue of the store's brand; greys for a store whose brand has no hue. */
export function useBrandTint() {
  const [hue, saturation] = useGetHslFromRgb();
  return (percent: number, lightness: number, alpha = 1) =>
    `hsla(${hue * 360}, ${saturation && percent}%, ${lightness}%, ${alpha})`;
}
