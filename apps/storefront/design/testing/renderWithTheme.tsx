import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from '../Provider';

/** Draws as the app does: with a theme, and a host for overlays. */
export const renderWithTheme = (element: ReactElement, theme = 'light') =>
  render(element, { wrapper: ({ children }) => <Provider theme={theme}>{children}</Provider> });
