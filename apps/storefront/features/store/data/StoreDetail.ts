import { dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';

export type StoreRecord = {
  storeId: string;
  name: string;
  /** The store's address is its slug before a store domain. */
  slug: string;
  enabled: boolean;
  verified: boolean;
  settings: { brandColor?: string; brandImageId?: string; backgroundImageId?: string };
  highlights: unknown[];
};

export const StoreEntity = new Entity<StoreRecord>({
  name: 'Store',
  id: ({ storeId }) => storeId,
  defaults: {
    storeId: '0',
    name: '',
    slug: '',
    enabled: false,
    verified: false,
    settings: {},
    highlights: [],
  },
});

export type StoreRequest = { slug: string; params?: Record<string, string> };

export async function fetchStoreInfo({ slug, params }: StoreRequest): Promise<StoreRecord> {
  const endpoint = fillEndpoint(`${StoreEndpoint}/{%%storeSlug%%}`, { storeSlug: slug });
  const response = await getApiClient().get<StoreRecord>({ endpoint, queryParams: params });
  return dataOf(response, 'Could not fetch store info');
}

export const StoreDetail = defineEndpoint({
  name: 'StoreDetail',
  fetch: fetchStoreInfo,
  shape: StoreEntity,
});
