import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import type { ListViewToken } from 'react-native';
import { type CollectionRow, isRestaurantRow } from './collectionRow';
import type { CollectionHeaderData, CollectionInfo } from './layoutCard';
import { adText, type RestaurantInfo } from './restaurantTile';

type Place = {
  collectionId: string;
  header?: CollectionHeaderData | null;
  entrySource?: CollectionInfo | null;
};

/**
 * Reports the restaurants in view. Returns the last reported position, which isn't reported again right away.
 */
export function tellCollectionRows(viewable: ListViewToken[], place: Place, lastPosition: number | null) {
  const { collectionId, header, entrySource } = place;
  const globalSearchId = AppGlobals.globalSearchTrackingId;
  let last = lastPosition;
  for (const { item, isViewable } of viewable) {
    const row = item as CollectionRow;
    if (!isViewable || !isRestaurantRow(row) || row.indexOfRxInListing === last) continue;
    const info: RestaurantInfo = row.data?.info ?? {};
    const title = header?.title ?? undefined;
    const context = info.isPromoted
      ? adText(info, [
          {
            cndid: info.id,
            gsid: globalSearchId,
            collid: entrySource?.cid || collectionId,
            collnm: entrySource?.title || title,
            ewn: entrySource?.w,
            subcollnm: title,
            subcollid: collectionId,
            ovp: AppGlobals.restroListWidgetPosition,
            wishlisted: info.isFavourite,
          },
        ])
      : convertJsonToString({
          collection_id: collectionId,
          collection_name: title,
          entry_source: entrySource ?? undefined,
          id: info.id ?? undefined,
          globalSearchId,
        });
    logImpression(asAd(EVENTS.RESTRO_ITEM_VIEW, info.isPromoted), {
      screen: LOG_SCREEN_NAME.COLLECTION_DETAILS,
      position: row.indexOfRxInListing ?? undefined,
      context,
    });
    last = row.indexOfRxInListing === 1 ? 1 : null;
  }
  return last;
}
