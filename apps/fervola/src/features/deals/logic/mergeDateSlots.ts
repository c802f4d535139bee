import type { BuyDealLandingQuery } from '@fervola/graphql/generated/buyDealLanding';
import { type LandingWidget, widgetNamed } from '../data/buyDealLanding';

/**
 * Puts the slots of one date into the page. Each answer lists all dates, but has slots only for the date that was asked
 * for; the first `datesCount` dates keep those that came with the page.
 */
export function mergeDateSlots(
  held: BuyDealLandingQuery,
  fresh: BuyDealLandingQuery,
  datesCount: number,
): BuyDealLandingQuery {
  const landing = held.buyDealLanding;
  const heldDates = widgetNamed(landing, 'BuyDealWidget')?.data?.dates;
  const freshDates = widgetNamed(fresh.buyDealLanding, 'BuyDealWidget')?.data;
  if (!landing?.data || !heldDates || !freshDates) return held;

  const kept = datesCount === 1 ? [] : heldDates.slice(0, datesCount);
  const dates = freshDates.dates?.map(date => {
    // After midnight the fresh list begins a day later.
    const slotGroups = kept.find(one => one?.time === date?.time)?.slotGroups;
    return date && slotGroups ? { ...date, slotGroups } : date;
  });
  const offers = widgetNamed(fresh.buyDealLanding, 'CombinedTicketListingInfo')?.data;

  function renewed(widget: LandingWidget): LandingWidget {
    if (widget.__typename === 'BuyDealWidget' && widget.data) {
      return { ...widget, data: { ...widget.data, dates: dates ?? null } };
    }
    return offers && widget.__typename === 'CombinedTicketListingInfo' ? { ...widget, data: offers } : widget;
  }
  return {
    ...held,
    buyDealLanding: { ...landing, data: landing.data.map(widget => widget && renewed(widget)) },
  };
}
