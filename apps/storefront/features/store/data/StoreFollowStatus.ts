import { BulkFollowedStores } from '@storefront/features/home/data/visitedAndFollowedStores';
import { type ApiEnvelope, ApiError } from '@storefront/shell/api/ApiError';
import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint, StoreEndpointV2 } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { invalidate, invalidateAll, readData, writeData } from '@storefront/shell/dataCache/dataCache';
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

/** Whether the shopper follows a store; written after each follow and unfollow, so that every heart agrees. */
export const StoreFollowStatus = defineEndpoint({
  name: 'StoreFollowStatus',
  key: ({ storeId }: Store) => `store-follow-status/${storeId}`,
  fetch: followStatus,
  rewrites: ({ follow }, { storeId }) =>
    follow
      ? []
      : [
          rewrite(
            FollowedStores(),
            held => held && { ...held, stores: held.stores.filter(store => store.storeId !== storeId) },
          ),
        ],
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

/**
 * Follows a store, or stops following it, and gives its new count of followers when the server tells it. Everything
 * that shows the status changes at once, and changes back when the server refuses.
 */
export async function setFollowed(storeId: string, follow: boolean) {
  const status = StoreFollowStatus({ storeId });
  writeData(status, { follow });
  try {
    const { storeFollowersCount } = await (follow ? followStore : unfollowStore)({ storeId });
    return storeFollowersCount;
  } catch (failure) {
    // Nothing to take back when another shopper has logged in meanwhile.
    if (readData(status)?.follow === follow) writeData(status, { follow: !follow });
    throw failure;
  } finally {
    invalidate(FollowedStores());
    invalidateAll(BulkFollowedStores);
  }
}
