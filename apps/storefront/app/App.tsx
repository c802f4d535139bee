import { NavigationRoutes } from '@storefront/navigation/NavigationRoutes';
import { initApiClient } from '@storefront/shell/api/getApiClient';
import { DataCacheProvider } from '@storefront/shell/dataCache/DataCacheProvider';
import { mergeHostHeaders } from '@storefront/shell/host/hostHeaders';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { AppContainer } from './AppContainer';

/** What the host hands over as it opens the storefront. Hosts differ: any of it may be missing or odd. */
type Props = {
  initialState?: unknown;
  brenzoHeaders?: unknown;
  brenzoUser?: unknown;
  url?: unknown;
  deeplinkInfo?: unknown;
};

initApiClient();
CdnImage.ForceCache = true;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const urlIn = (deeplinkInfo: unknown) => textOf((deeplinkInfo as { url?: unknown } | null | undefined)?.url);

/** The storefront's root, opened by the host. */
export function App({ initialState, brenzoHeaders, brenzoUser, url, deeplinkInfo }: Props) {
  const [headers] = useState(() => mergeHostHeaders(brenzoHeaders, brenzoUser));

  const initialUrl = textOf(url) || urlIn(deeplinkInfo);

  return (
    <DataCacheProvider initialState={initialState}>
      <AppContainer headers={headers} opensHome={!initialUrl}>
        <NavigationRoutes initialUrl={initialUrl} />
      </AppContainer>
    </DataCacheProvider>
  );
}
