import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { BaseTheme, type ColorMode, type Theme } from './BaseTheme';

type Props = { theme: Theme; colorMode: ColorMode; children?: ReactNode };

const themeInForce = (theme: Theme, colorMode: ColorMode) => ({
  theme,
  colorMode,
  colors: theme.colors[colorMode],
});

const ThemeContext = createContext(themeInForce(BaseTheme, BaseTheme.colorMode));

export function ThemeProvider({ theme, colorMode, children }: Props) {
  const value = useMemo(() => themeInForce(theme, colorMode), [theme, colorMode]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

/** The current theme, its colour mode, and the colours of that mode. */
export const useTheme = () => useContext(ThemeContext);
