import { hexToRGB } from '@storefront/design/theme/hexToRGB';

type Colors = readonly [] | readonly [from: string, to: string];

/** Makes two colours of one, with the given opacities; none without a colour. */
const fade =
  (...opacities: [from: number, to: number]) =>
  (hex: string | null | undefined): Colors => {
    if (!hex) return [];
    const { red, green, blue } = hexToRGB(hex);
    const [from, to] = opacities.map(opacity => `rgba(${red},${green},${blue}, ${opacity})`);
    return [from, to] as [string, string];
  };

export const getCollectionWidgetHeaderGradientColors = fade(0, 0.75);
export const getStoreWidgetGradientColors = fade(0, 1);
export const getSpotlightWidgetGradientColors = fade(0.6, 0);
export const getMediaCollectionWidgetGradientColors = fade(0, 0.9);
