import { BulkFollowedStores } from '@storefront/features/home/data/visitedAndFollowedStores';
import { type ApiEnvelope, ApiError } from '@storefront/shell/api/ApiError';
import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint, StoreEndpointV2 } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { FollowedStores } from './FollowedStores';

type Store = { storeId: string };

const FOLLOW_ENDPOINT = `${StoreEndpointV2}/{%%storeId%%}/follow`;
const STATUS_FAILED = "Could not fetch store's follow status";

export async function followStatus({ storeId }: Store) {
  const response: ApiEnvelope<boolean> = await getApiClient().get({
    endpoint: fillEndpoint(`${StoreEndpoint}/{%%storeId%%}/follow-status`, { storeId }),
  });
  assertSuccess(response, STATUS_FAILED);
  if (typeof response.data !== 'boolean')
    throw new ApiError(response.statusMessage || STATUS_FAILED, response);
  return { follow: response.data };
}

/**
 * Whether the shopper follows a store. Kept in the cache, as it is newer than the lists that contain the same
 * flag.
 */
export const StoreFollowStatus = defineEndpoint({
  name: 'StoreFollowStatus',
  key: ({ storeId }: Store) => `store-follow-status/${storeId}`,
  fetch: followStatus,
  isKept: true,
});

type FollowAnswer = { storeFollowersCount?: number };

export async function followStore({ storeId }: Store) {
  const response = await getApiClient().post<FollowAnswer>({
    endpoint: fillEndpoint(FOLLOW_ENDPOINT, { storeId }),
  });
  return dataOf(response, 'Could not follow store');
}

export async function unfollowStore({ storeId }: Store) {
  const response = await getApiClient().delete<FollowAnswer>({
    endpoint: fillEndpoint(FOLLOW_ENDPOINT, { storeId }),
  });
  return dataOf(response, 'Could not unfollow store');
}

type FollowChange = Store & { follow: boolean };

/** Follows or unfollows a store. */
export const SetFollowed = defineChange({
  name: 'SetFollowed',
  send: ({ storeId, follow }: FollowChange) => (follow ? followStore : unfollowStore)({ storeId }),
  // The hearts change at once, but only the server knows the new number of followers.
  expects: () => ({}),
  rewrites: (_, { storeId, follow }) => [rewrite(StoreFollowStatus({ storeId }), () => ({ follow }))],
  refreshes: () => [FollowedStores(), BulkFollowedStores],
});
