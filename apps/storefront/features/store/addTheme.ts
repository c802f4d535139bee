import { generateTheme, type SeedColors } from '@storefront/design/theme/generateTheme';
import { ThemeRegistry } from '@storefront/design/theme/ThemeRegistry';

/**
 * Makes a light theme from a few colours and registers it; missing or invalid colours are replaced by the
 * app's.
 */
export function addTheme(colors: Partial<SeedColors> = {}, name = 'light') {
  ThemeRegistry.add(name, generateTheme(colors, 'light'));
}
