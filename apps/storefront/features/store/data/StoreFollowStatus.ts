import { type ApiEnvelope, ApiError } from '@storefront/shell/api/ApiError';
import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint, StoreEndpointV2 } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

type Store = { storeId: string };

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
});

export async function unfollowStore({ storeId }: Store) {
  const response = await getApiClient().delete<{ storeFollowersCount?: number }>({
    endpoint: fillEndpoint(`${StoreEndpointV2}/{%%storeId%%}/follow`, { storeId }),
  });
  return dataOf(response, 'Could not unfollow store');
}
