import { dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

export type FollowedStore = {
  storeId: string;
  storeName: string;
  slug: string;
  categories?: string[];
  badges?: { badgeType?: string }[];
  brandImageId?: string;
};

export async function fetchFollowedStores() {
  const response = await getApiClient().get<{ stores?: FollowedStore[] }>({
    endpoint: `${StoreEndpoint}/followed-stores`,
  });
  const { stores } = dataOf(response, 'Could not fetch followed stores');
  return {
    stores: readRecords(stores, ({ storeId }) => storeId).map(store => ({
      ...store,
      storeName: store.storeName ?? '',
      slug: store.slug ?? '',
    })),
  };
}

/** All stores that the shopper follows. */
export const FollowedStores = defineEndpoint({
  name: 'FollowedStores',
  key: () => 'followed-stores',
  fetch: fetchFollowedStores,
});
