import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo } from 'react';
import type { ThemeTokens } from './generateTheme';
import { ThemeRegistry } from './ThemeRegistry';

type Props = { theme: string; children?: ReactNode };

const LIGHT = { type: 'light', value: ThemeRegistry.get('light') as ThemeTokens };

export const ThemeContext = createContext(LIGHT);

export function ThemeProvider({ theme, children }: Props) {
  // Read on each draw, as a store may register its theme again while it opens.
  const registered = ThemeRegistry.get(theme);
  const value = useMemo(() => (registered ? { type: theme, value: registered } : LIGHT), [theme, registered]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
