import { NetworkStatus } from '@apollo/client';
import { useBuyDealLandingLazyQuery } from '@fervola/graphql/generated/buyDealLanding';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { DEAL_CATEGORY_SUB_PAGE } from '@fervola/shell/constants';
import { getSinglePageSubPage } from '@fervola/shell/deals/categories';
import { mergeDateSlots } from '../logic/mergeDateSlots';

type Input = {
  restaurantId?: string;
  ticketId?: string;
  date?: string;
  dealCategory?: string;
  subPage?: string;
  /** How many dates come with their slots. */
  datesCount: number;
};

const SUB_PAGES: Partial<Record<string, string>> = DEAL_CATEGORY_SUB_PAGE;

// A category can come from a link: only own keys count.
const subPageOf = (category = '') => (Object.hasOwn(SUB_PAGES, category) && SUB_PAGES[category]) || '';

/** One deal with its dates. The slots of later dates are fetched when the date is chosen. */
export function useDealLanding({ restaurantId, ticketId, date, dealCategory, subPage, datesCount }: Input) {
  const { run, loadMore, data, error, loading, networkStatus } = useOnDemandQuery(useBuyDealLandingLazyQuery);
  const isSlotsLoading = networkStatus === NetworkStatus.fetchMore;

  return {
    landing: data?.buyDealLanding,
    data,
    error,
    isLoading: loading && !isSlotsLoading,
    isSlotsLoading,
    load: () =>
      run({ restaurantId, ticketId, date, datesCount, subPage: subPage || subPageOf(dealCategory) }),
    fetchSelectedDateData: (chosen?: string | null) =>
      loadMore(
        {
          date: chosen,
          datesCount: 1,
          subPage: subPage ? `${subPage}_DATES_AND_SLOTS` : getSinglePageSubPage(dealCategory),
        },
        (held, fresh) => mergeDateSlots(held, fresh, datesCount),
      ),
  };
}
