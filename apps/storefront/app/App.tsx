import { useLastBackListener } from '@platform/useLastBackListener';
import { lazyScreen } from '@storefront/navigation/lazyScreen';
import { initApiClient } from '@storefront/shell/api/getApiClient';
import { DataCacheProvider } from '@storefront/shell/dataCache/DataCacheProvider';
import { mergeHostHeaders } from '@storefront/shell/host/hostHeaders';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { AppContainer } from './AppContainer';

/** What the host hands over as it opens the storefront. Hosts differ: any of it may be missing or odd. */
type Props = {
  initialState?: unknown;
  brenzoHeaders?: unknown;
  brenzoUser?: unknown;
  url?: unknown;
  deeplinkInfo?: unknown;
};

/**
 * Kept out of the start's own file, so that the services are asked while the screens are still being read.
 */
const Screens = lazyScreen(() => import('@storefront/navigation/NavigationRoutes'), 'NavigationRoutes');

initApiClient();
CdnImage.ForceCache = true;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const urlIn = (deeplinkInfo: unknown) => textOf((deeplinkInfo as { url?: unknown } | null | undefined)?.url);

/** The storefront's root, opened by the host. */
export function App({ initialState, brenzoHeaders, brenzoUser, url, deeplinkInfo }: Props) {
  useLastBackListener();
  const [headers] = useState(() => mergeHostHeaders(brenzoHeaders, brenzoUser));

  const initialUrl = textOf(url) || urlIn(deeplinkInfo);

  useEffect(() => {
    // For the screens without a `FocusAwareStatusBar`. React Native's own default is white on their white.
    StatusBar.setBarStyle('dark-content');
    // A failure is harmless: the screens are fetched again when they are due.
    Screens.fetchAhead().catch(() => {});
  }, []);

  return (
    <DataCacheProvider initialState={initialState}>
      <AppContainer headers={headers} opensHome={!initialUrl}>
        <Screens initialUrl={initialUrl} />
      </AppContainer>
    </DataCacheProvider>
  );
}
