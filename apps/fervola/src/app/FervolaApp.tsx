import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import type { HostProps } from '@fervola/shell/HostProps';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { initialWindowMetrics } from '@platform/initialWindowMetrics';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppConfig } from './AppConfig';
import { AppNavigator } from './AppNavigator';

/** The root that the host opens. */
export function FervolaApp({ deeplinkInfo, ...host }: HostProps) {
  return (
    <ApolloContextProvider {...host}>
      <ThemeProvider theme={BaseTheme} colorMode="light">
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppNavigator deeplinkInfo={deeplinkInfo} xpEnabled={host.mervanFlags?.isHomePageNativeEnabled} />
          <AppConfig version={host.brenzoHeaders?.appVersion} />
        </SafeAreaProvider>
      </ThemeProvider>
    </ApolloContextProvider>
  );
}
