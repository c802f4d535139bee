import { readWidgets } from '@storefront/features/home/data/readWidgets';
import type { WidgetRecord } from '@storefront/features/home/widgets/widgetRecord';
import { dataOf } from '@storefront/shell/api/dataOf';
import { CollectionEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

type CollectionRecord = { widgets: WidgetRecord[] };

export async function fetchCollectionInfo({
  collectionId,
}: {
  collectionId: string;
}): Promise<CollectionRecord> {
  const response = await getApiClient().get<CollectionRecord>({
    endpoint: fillEndpoint(CollectionEndpoint, { collectionId }),
  });
  const collection = dataOf(response, 'Could not fetch Collection Info');
  return { ...collection, widgets: readWidgets(collection.widgets) };
}

/** A page that the server composes of widgets. */
export const Collection = defineEndpoint({
  name: 'Collection',
  key: ({ collectionId }: { collectionId: string }) => `collection/${collectionId}`,
  fetch: fetchCollectionInfo,
});
