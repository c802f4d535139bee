import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { DoublePressLayer } from '@platform/covers';
import { initialWindowMetrics } from '@platform/initialWindowMetrics';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppConfig } from './AppConfig';
import { AppNavigator } from './AppNavigator';

type Props = ComponentProps<typeof AppNavigator> & ComponentProps<typeof AppConfig>;

/** Everything visible: the theme, the screens, the toast and the sheet. */
export const Screens = ({ version, ...start }: Props) => (
  <ThemeProvider theme={BaseTheme} colorMode="light">
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AppNavigator {...start} />
      <AppConfig version={version} />
      <DoublePressLayer />
    </SafeAreaProvider>
  </ThemeProvider>
);
