import { dataOf } from '@storefront/shell/api/dataOf';
import { InstagramEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

type Store = { storeId: string };

export type InstagramPost = {
  id: string;
  media_type?: string;
  media_url?: string;
  thumbnail_url?: string;
  children?: { data?: InstagramPost[] };
};

/** Empty for a store without an account. */
export type InstagramContent = {
  user?: { userName?: string; followersCount?: number };
  media?: { data?: InstagramPost[] };
};

export async function getStoreInstagramMediaApi({ storeId }: Store) {
  const response = await getApiClient().get<InstagramContent>({
    endpoint: fillEndpoint(InstagramEndpoint, { storeId }),
  });
  return dataOf(response, 'Sorry, unable to fetch the details. Please try again in a few minutes');
}

export const StoreInstagram = defineEndpoint({
  name: 'StoreInstagram',
  key: ({ storeId }: Store) => `store-instagram/${storeId}`,
  fetch: getStoreInstagramMediaApi,
});
