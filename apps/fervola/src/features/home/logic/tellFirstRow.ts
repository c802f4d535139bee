import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getRestroWishlisted } from '@fervola/shell/analytics/wishlisting';
import { type HomeRow, isRestaurantRow } from './homeRow';
import { adText, type RestaurantInfo } from './restaurantTile';

const { FV_HOME } = LOG_SCREEN_NAME;

/** Reports the row that has become the first in view: analytics count restaurants and their headings. */
export function tellFirstRow(row: HomeRow | undefined, index: number | undefined, headingPosition: number) {
  if (isRestaurantRow(row)) {
    const info: RestaurantInfo = row.data?.info ?? {};
    const { id, isPromoted, isFavourite: wishlisted } = info;
    const context = isPromoted
      ? adText(info, [{ cndid: id, ovp: headingPosition, wishlisted }])
      : convertJsonToString({ restaurantId: id, ...getRestroWishlisted(wishlisted) });
    logImpression(asAd(EVENTS.RESTRO_ITEM_VIEW, isPromoted), {
      screen: FV_HOME,
      position: row.indexOfRxInListing ?? undefined,
      context,
    });
  } else if (row?.__typename === 'GridWidget_TextBoxV2') {
    logImpression(EVENTS.RESTRO_LIST_VIEW, { screen: FV_HOME, position: getPosition(index) });
  }
}
