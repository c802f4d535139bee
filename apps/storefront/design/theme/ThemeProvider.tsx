import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo } from 'react';
import type { ThemeTokens } from './generateTheme';
import { ThemeRegistry } from './ThemeRegistry';

type Props = { theme: string; children?: ReactNode };

const LIGHT = { type: 'light', value: ThemeRegistry.get('light') as ThemeTokens };

export const ThemeContext = createContext(LIGHT);

export function ThemeProvider({ theme, children }: Props) {
  // Read on each draw: a store's theme can be registered anew while the store opens.
  const registered = ThemeRegistry.get(theme);
  const value = useMemo(() => (registered ? { type: theme, value: registered } : LIGHT), [theme, registered]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
