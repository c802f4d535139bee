import { generateTheme, type ThemeTokens } from './generateTheme';

const themes = new Map<string, ThemeTokens>([['light', generateTheme({}, 'light')]]);

/** The app's themes by name; a store's theme stands under its slug. */
export const ThemeRegistry = {
  add: (name: string, theme: ThemeTokens) => {
    themes.set(name, theme);
  },
  get: (name: string) => {
    // Created when it is first asked for: few need the dark theme, and making it delays the start.
    if (name === 'dark' && !themes.has(name)) themes.set(name, generateTheme({}, 'dark'));
    return themes.get(name);
  },
  delete: (name: string) => themes.delete(name),
};
