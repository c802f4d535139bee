import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { SmartList, type SmartListHandle } from '@fervola/components/SmartList';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logScreenViewed } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEAL_PAGE_INITIAL_DEALS_COUNT } from '@fervola/shell/constants';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { goBack } from '@fervola/shell/navigation';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DealPayCta } from './components/DealPayCta';
import { DealSelectionWidget } from './components/DealSelectionWidget';
import { DealCounterProvider } from './DealCounterContext';
import { DealPage } from './DealPage';
import { DealSelectionShimmer } from './DealSelectionShimmer';
import { type CombinedOffers, type WidgetName, widgetNamed } from './data/buyDealLanding';
import { useDealLanding } from './data/useDealLanding';

type DealSelectionParams = {
  restaurantId?: string;
  ticketId?: string;
  date?: string;
  dealCategory?: string;
  subPage?: string;
  source?: string;
  datesCount?: string | number;
};
type Props = { route: { params?: DealSelectionParams } };

/** Takes the date, the time, the guests and the offer of a deal. */
export function DealSelectionScreen({ route: { params } }: Props) {
  const { restaurantId, ticketId, dealCategory, source } = params ?? {};
  const datesCount = Number(params?.datesCount) || DEAL_PAGE_INITIAL_DEALS_COUNT;
  const { landing, data, error, isLoading, isSlotsLoading, load, fetchSelectedDateData } = useDealLanding({
    ...params,
    datesCount,
  });
  const list = useRef<SmartListHandle>(null);
  const screenName = getDealCategoryScreenName(dealCategory);

  usePageLoadLogging(LOG_SCREEN_NAME.BUY_DEAL, data, error);
  useEffect(() => {
    if (dealCategory) logScreenViewed(getDealCategoryScreenName(dealCategory));
  }, [dealCategory]);

  // Seats sell while the diner is in the cart: every return asks again.
  const isInFront = useIsInFront();
  const open = useEffectEvent(load);
  useEffect(() => {
    if (isInFront && params) open();
  }, [isInFront, params]);

  const widgets = useMemo(() => landing?.data?.filter(widget => widget !== null) ?? [], [landing]);
  // The offers are plain JSON, which the schema doesn't describe.
  const offers = widgetNamed(landing, 'CombinedTicketListingInfo')?.data as CombinedOffers | undefined;
  const restaurant = widgetNamed(landing, 'MervanYelvoRestaurantShortInfo')?.data;

  function handleWidgetScroll(type: WidgetName) {
    const index = widgets.findIndex(widget => widget.type === type);
    if (index < 0) return;
    // The list can't scroll past its end, so what the press adds must be drawn first.
    requestAnimationFrame(() => list.current?.scrollToIndex({ index, animated: true }));
  }

  function leave() {
    goBack();
    const context = convertJsonToString({ restaurantID: restaurantId, dealId: ticketId });
    logClickEvent(EVENTS.BACK_CLICK, { screen: screenName, context });
  }

  // A deal that has ended since its link was shown comes without any content.
  const isGone = !!data && !widgets.length;

  const deal = { restaurantId, ticketId, dealCategory, source };
  return (
    <DealCounterProvider>
      {(error || isGone) && !isLoading ? (
        <ErrorComponent hasBackButton handleClick={load} />
      ) : (
        <DealPage title={restaurant?.title} subtitle={restaurant?.subtitle} leave={leave}>
          {isLoading || !data ? (
            <DealSelectionShimmer />
          ) : (
            <>
              <SmartList
                ref={list}
                dataList={widgets}
                dependencies={[isSlotsLoading, offers, params]}
                parentContainerStyle={styles.list}
                renderItem={({ item }) => (
                  <DealSelectionWidget
                    widget={item}
                    {...deal}
                    dateCount={datesCount}
                    fetchSelectedDateData={fetchSelectedDateData}
                    isSlotsLoading={isSlotsLoading}
                    assets={landing?.assets}
                    combinedInventoryOffers={offers}
                    handleWidgetScroll={handleWidgetScroll}
                  />
                )}
              />
              {landing?.payCta && <DealPayCta payCta={landing.payCta} {...deal} />}
            </>
          )}
        </DealPage>
      )}
    </DealCounterProvider>
  );
}

const styles = StyleSheet.create({
  // Keeps the last entry clear of the pay bar.
  list: { paddingBottom: 90 },
});
