import { ThemeRegistry } from '@storefront/design/theme/ThemeRegistry';
import { addTheme } from './addTheme';
import { checkColor } from './storeColors';

const APP_THEMES = ['light', 'dark'];

/** The brand colour behind each store's theme. */
const brandColors = new Map<string, string | undefined>();

/**
 * Registers the theme of a store in its brand colour, before the theme provider below the caller reads it.
 * Returns the theme's name: the slug, unless the app has a theme of that name.
 */
export function useApplyStoreTheme(slug: string, brandColor?: string): string {
  if (!slug) return 'light';
  const name = APP_THEMES.includes(slug) ? `store ${slug}` : slug;
  const isNew = brandColor && brandColors.get(name) !== brandColor;
  if (isNew || !ThemeRegistry.get(name)) {
    addTheme({ primaryColor: brandColor && checkColor(String(brandColor)) }, name);
    brandColors.set(name, brandColor);
  }
  return name;
}
