import { DEAL_PAGE_INITIAL_DEALS_COUNT, PAY_BILL_NATIVE_DEEPLINK } from '../constants';
import { launchDebouncedDeeplink } from '../handleNavigation';

/** Hands a restaurant's bill to the host. Nothing is encoded, as the host reads the link as it is. */
export function launchDeeplinkForPayBillMigration(
  restaurantId: string,
  source: string,
  cartType?: string | null,
  dealCategory?: string | null,
  ticketCtx?: object | null,
) {
  let link = `${PAY_BILL_NATIVE_DEEPLINK}/${restaurantId}?source=${source}`;
  if (cartType) link += `&cartType=${cartType}`;
  if (dealCategory) link += `&dealCategory=${dealCategory}`;
  if (ticketCtx && Object.keys(ticketCtx).length) link += `&ticketCtx=${JSON.stringify(ticketCtx)}`;
  launchDebouncedDeeplink(link);
}

/** Hands the booking of a table or a deal to the host; `link` has a query already. */
export function launchDeeplinkForCombinedInventoryMigration(link: string, source?: string | null) {
  let completed = link;
  if (!completed.includes('datesCount')) completed += `&datesCount=${DEAL_PAGE_INITIAL_DEALS_COUNT}`;
  if (!completed.includes('source')) {
    completed += `&source=${encodeURIComponent(source ?? 'Book-a-table')}`;
  }
  launchDebouncedDeeplink(completed);
}
