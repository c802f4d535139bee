import { dataOf } from '@storefront/shell/api/dataOf';
import { BulkFollowedStoresEndpoint, RecentDorivEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { appendNew } from '@storefront/shell/dataCache/appendNew';
import { defineEndpoint, type Endpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import type { StoreSummary } from '../widgets/store/storeSummary';
import type { WidgetRecord } from '../widgets/widgetRecord';

type StoreRow = WidgetRecord<StoreSummary>;
/** The last store of a page also holds the cursor for the next one; without a cursor there is none. */
export type FollowedStoreRow = StoreRow & { lastKeyCursor?: string };
type FollowedStoresParams = { pageSize?: number; cursor?: string };

export async function fetchRecentDoriv({ visitedStoreIds }: { visitedStoreIds: readonly string[] }) {
  const response = await getApiClient().get<StoreRow[]>({
    endpoint: RecentDorivEndpoint,
    queryParams: { visited: visitedStoreIds.join(',') },
  });
  return readRecords(dataOf(response, 'Could not fetch Recent Doriv Info'));
}

export const RecentDoriv = defineEndpoint({
  name: 'RecentDoriv',
  key: ({ visitedStoreIds }: Parameters<typeof fetchRecentDoriv>[0]) =>
    `recent-doriv_${visitedStoreIds.join('_')}`,
  fetch: fetchRecentDoriv,
});

export async function fetchBulkFollowedStores({ cursor = '', pageSize }: FollowedStoresParams) {
  const response = await getApiClient().get<{ stores?: StoreRow[]; lastKeyCursor?: string }>({
    endpoint: BulkFollowedStoresEndpoint,
    queryParams: { nextPageCursor: cursor, limit: String(pageSize || '') },
  });
  const { stores, lastKeyCursor } = dataOf(response, 'Could not fetch Followed Stores Info');
  return endingWith(lastKeyCursor, readRecords(stores));
}

export const BulkFollowedStoresEntity = new Entity<FollowedStoreRow>({
  name: 'BulkFollowedStores',
  id: ({ id }) => id,
  defaults: { id: '0' },
});

/** Read it without a cursor; pages that are fetched with one are appended to that list. */
export const BulkFollowedStores: Endpoint<[FollowedStoresParams], FollowedStoreRow[]> = defineEndpoint({
  name: 'BulkFollowedStores',
  fetch: fetchBulkFollowedStores,
  shape: [BulkFollowedStoresEntity],
  rewrites: (page, { pageSize, cursor }: FollowedStoresParams) =>
    cursor
      ? [
          rewrite(BulkFollowedStores({ pageSize }), held =>
            // The page's last store may already stand further up in the list.
            endingWith(
              page.at(-1)?.lastKeyCursor,
              appendNew(held, page, ({ id }) => id),
            ),
          ),
        ]
      : [],
});

const endingWith = (lastKeyCursor: string | undefined, stores: FollowedStoreRow[]) =>
  stores.map((store, index) => (index === stores.length - 1 ? { ...store, lastKeyCursor } : store));
