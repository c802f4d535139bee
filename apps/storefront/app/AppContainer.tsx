import { useSessionCheck } from '@storefront/features/account/useSessionCheck';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { HostHeaders } from '@storefront/shell/host/hostHeaders';
import { type ReactNode, useEffect } from 'react';
import { AppState } from 'react-native';
import { APP_PROVIDERS } from './appProviders';

type Props = { headers: HostHeaders | null; opensHome?: boolean; children: ReactNode };

export function AppContainer({ children, ...start }: Props) {
  useSessionCheck();

  useEffect(() => {
    const stopAnalytics = Analytics.start();
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') Analytics.flushAllEvents();
    });
    return () => {
      subscription.remove();
      stopAnalytics();
    };
  }, []);

  let tree = children;
  for (const Provider of [...APP_PROVIDERS].reverse()) tree = <Provider {...start}>{tree}</Provider>;
  return tree;
}
