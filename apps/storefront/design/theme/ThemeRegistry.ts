import { generateTheme, type ThemeTokens } from './generateTheme';

const themes = new Map<string, ThemeTokens>([
  ['light', generateTheme({}, 'light')],
  ['dark', generateTheme({}, 'dark')],
]);

/** The app's themes by name; a store's theme stands under its slug. */
export const ThemeRegistry = {
  add: (name: string, theme: ThemeTokens) => {
    themes.set(name, theme);
  },
  get: (name: string) => themes.get(name),
  delete: (name: string) => themes.delete(name),
};
