import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useGetSession } from '@storefront/shell/config-info/SessionContext';
import type { HostHeaders } from '@storefront/shell/host/hostHeaders';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bootstrap } from './bootstrap';

type Props = { headers: HostHeaders | null; opensHome?: boolean; children: ReactNode };

/** A start shorter than this shows no spinner: it would only flash up. */
const SHORT_START = 200;

/** Shows the app once the session and the rest of what its screens rely on are there. */
export function BootStrapper({ headers, opensHome = false, children }: Props) {
  const { setConfigInfo } = useGetSession();
  const [isReady, setIsReady] = useState(false);

  // Before the first paint, so that the first requests are under way by then.
  useLayoutEffect(() => {
    bootstrap({ headers, opensHome, setConfigInfo }).then(() => setIsReady(true));
  }, [headers, opensHome, setConfigInfo]);

  return isReady ? children : <Wait />;
}

/**
 * Draws nothing at first: the host's splash screen still covers the app, and the services are asked sooner.
 */
function Wait() {
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SHORT_START);
    return () => clearTimeout(timer);
  }, []);

  return isLong && <Spinner />;
}

function Spinner() {
  const { value: theme } = useTheme();
  return (
    <View style={[styles.wait, { backgroundColor: theme['color-background-primary'] }]}>
      <ActivityIndicator size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
