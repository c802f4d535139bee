import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bootstrap } from './bootstrap';
import { useGetSession } from './config-info/SessionContext';
import type { HostHeaders } from './host/hostHeaders';

type Props = { headers: HostHeaders | null; opensHome?: boolean; children: ReactNode };

/** Shows the app once the session and the rest of what its screens rely on are there. */
export function BootStrapper({ headers, opensHome = false, children }: Props) {
  const { setConfigInfo } = useGetSession();
  const { value: theme } = useTheme();
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    bootstrap({ headers, opensHome, setConfigInfo }).then(() => setIsReady(true));
  }, [headers, opensHome, setConfigInfo]);

  if (isReady) return children;
  return (
    <View style={[styles.wait, { backgroundColor: theme['color-background-primary'] }]}>
      <ActivityIndicator size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
