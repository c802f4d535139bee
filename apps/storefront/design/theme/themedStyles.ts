import type { ThemeTokens } from './generateTheme';

/** Styles that are worked out once per theme and shared by everything drawn with it. */
export function themedStyles<Styles>(create: (theme: ThemeTokens) => Styles) {
  const known = new WeakMap<ThemeTokens, Styles>();
  return (theme: ThemeTokens) => {
    const styles = known.get(theme) ?? create(theme);
    known.set(theme, styles);
    return styles;
  };
}
