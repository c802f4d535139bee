import { dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { useData } from '@storefront/shell/dataCache/useData';
import { useStoreInfo } from './StoreContext';

type Store = { storeId: string };

export type StoreLink = {
  title: string;
  url: string;
  /** Media id; without one the `type` has an icon. */
  logo?: string;
  type?: string;
  priority?: number;
};

export async function fetchStoreLinks({ storeId }: Store) {
  const response = await getApiClient().get<{ socialLinks?: StoreLink[] }>({
    endpoint: fillEndpoint(`${StoreEndpoint}/{%%storeId%%}/social-links`, { storeId }),
  });
  const { socialLinks } = dataOf(response, 'Could not fetch store links');
  return { socialLinks: socialLinks?.filter(({ url }) => url) ?? [] };
}

/** The seller's other pages on the web. */
export const StoreLinks = defineEndpoint({
  name: 'StoreLinks',
  key: ({ storeId }: Store) => `store-links/${storeId}`,
  fetch: fetchStoreLinks,
});

/** The links of the store in view; suspends until they have loaded. */
export const useFetchStoreLinks = () => useData(StoreLinks({ storeId: useStoreInfo().storeId }));
