import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { PortalHost } from './Portal';
import { ThemeProvider } from './theme/ThemeProvider';

type Props = {
  /** A registered name; an empty one follows the device's colour scheme. */
  theme?: string;
  children?: ReactNode;
};

/** The root of everything drawn with this design system: a theme, and a host for overlays above the screens. */
export function Provider({ theme = 'light', children }: Props) {
  const scheme = useColorScheme();
  return (
    <ThemeProvider theme={theme || (scheme === 'dark' ? 'dark' : 'light')}>
      <PortalHost>{children}</PortalHost>
    </ThemeProvider>
  );
}
