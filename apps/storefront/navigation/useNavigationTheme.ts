import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useMemo } from 'react';

/** The navigation theme, made of the design system's colours. */
export function useNavigationTheme(): Theme {
  const { value } = useTheme();
  return useMemo(
    () => ({
      dark: false,
      fonts: DefaultTheme.fonts,
      colors: {
        primary: value['color-primary'],
        background: value['color-background-primary'],
        card: value['color-surface-primary'],
        text: value['color-basic-100'],
        border: value['color-basic-5'],
        notification: value['color-critical'],
      },
    }),
    [value],
  );
}
