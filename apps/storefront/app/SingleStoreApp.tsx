import { StoreContainer } from '@storefront/features/store/StoreContainer';
import { initApiClient } from '@storefront/shell/api/getApiClient';
import { DataCacheProvider } from '@storefront/shell/dataCache/DataCacheProvider';
import { assertIsString } from '@storefront/ui-kit/errors/assert';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { AppContainer } from './AppContainer';

type Props = { initialState?: unknown; slug?: unknown };

initApiClient();
CdnImage.ForceCache = true;

/** The root of a web page that is one store; the page's address is the store's. */
export function SingleStoreApp({ initialState, slug }: Props) {
  assertIsString(slug);
  return (
    <DataCacheProvider initialState={initialState}>
      <AppContainer headers={null}>
        <StoreContainer slug={slug} independent={false} />
      </AppContainer>
    </DataCacheProvider>
  );
}
