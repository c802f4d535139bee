import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { AppContainer } from './AppContainer';
import { initApiClient } from './api/getApiClient';
import { DataCacheProvider } from './dataCache/DataCacheProvider';
import { FirstScreen } from './FirstScreen';
import { mergeHostHeaders } from './host/hostHeaders';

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

/** The storefront's root, opened by the host. */
export function App({ initialState, brenzoHeaders, brenzoUser }: Props) {
  const [headers] = useState(() => mergeHostHeaders(brenzoHeaders, brenzoUser));

  return (
    <DataCacheProvider initialState={initialState}>
      <AppContainer headers={headers}>
        <FirstScreen />
      </AppContainer>
    </DataCacheProvider>
  );
}
