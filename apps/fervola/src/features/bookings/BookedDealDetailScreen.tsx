import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { HelpAppBar } from '@fervola/components/HelpAppBar';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { SmartList } from '@fervola/components/SmartList';
import { COLORS } from '@fervola/design/theme/colors';
import { FooterSection } from '@fervola/features/payment/FooterSection';
import { openShareSheet } from '@fervola/features/restaurant/openShareSheet';
import { ApolloContext } from '@fervola/graphql/ApolloContext';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { useBookedDealDetailLazyQuery } from '@fervola/graphql/generated/bookedDealDetail';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { hasSucceeded } from '@fervola/graphql/recentPayment';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import {
  extractTOLQDealData,
  fireCleverTapAndAppsFlyerEvents,
} from '@fervola/shell/analytics/bookedDealEvents';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import {
  logClevertapEvent,
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
  logScreenViewed,
} from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory, STATUS_BAR_STYLE, TOLQ_BOOKING } from '@fervola/shell/constants';
import { getBookinSuccessScreenName } from '@fervola/shell/deals/analyticsNames';
import { SCREENS } from '@fervola/shell/enumerations';
import { canGoBack, goBack, resetNavigationToHome } from '@fervola/shell/navigation';
import { isAndroid } from '@fervola/shell/platformFlags';
import { useScreenBackButton } from '@fervola/shell/useBackButton';
import { useOnMount } from '@platform/useOnMount';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BookedDealWidget } from './components/BookedDealWidget';
import { useCancelBooking } from './data/useCancelBooking';
import type { BookedDeal } from './logic/bookedDeal';
import { leadsBack } from './logic/leadsBack';

type Params = {
  orderId?: string;
  /** The screen that opened the page. */
  source?: string | null;
  subpage?: string;
  dealCategory?: string | null;
};
type Props = { route: { params?: Params } };

const { BOOKED_DEAL_DETAIL, BOOKING_SUCCESS } = LOG_SCREEN_NAME;
const BAR_FROM = 30;
const leaveToNewHome = () => resetNavigationToHome(true);
/** After a purchase, "back" must not lead into it again. */
const PURCHASES: string[] = [SCREENS.DEAL_SUCCESS_ANIMATION, SCREENS.DEAL_CART];

/** All about one booking, right after the purchase as well as later. */
export function BookedDealDetailScreen({ route }: Props) {
  const { orderId, subpage, ...params } = route.params ?? {};
  const source = params.source || AppRoutes.HomeScreens.HomeMain;
  const dealCategory = params.dealCategory || '';
  const booking = { orderId, dealCategory, subpage };
  const { isLoggedIn, logIn } = useContext(ApolloContext);
  const screenName = getBookinSuccessScreenName(dealCategory);
  const { top } = useSafeAreaInsets();
  const { ERROR_DESCRIPTION_SUCCESS_SCREEN } = useUpdatedLocalization('ERROR');
  const { cancelled } = useUpdatedLocalization('BOOKED-DEAL-DETAIL').CANCELLED_POP_UP;
  const [showAppBar, setShowAppBar] = useState(false);

  const { run, loadMore, data, loading, error } = useOnDemandQuery(useBookedDealDetailLazyQuery, answer =>
    report(answer.bookedDealDetail?.data),
  );
  const { cancel, isCancelling, isCancelled } = useCancelBooking(booking, load);
  usePageLoadLogging(BOOKED_DEAL_DETAIL, data, error);
  // The home shows bookings, too, so it asks the server again.
  useScreenBackButton(leaveToNewHome);

  function load() {
    setShowAppBar(false);
    run(booking);
  }
  const open = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link that leads here again may tell of a change.
  useEffect(() => open(), [route]);
  useOnMount(() => logScreenViewed(screenName));

  /** Without an answer the page keeps what it shows. */
  const refresh = () => loadMore({}, (_, fresh) => fresh);

  const isTold = useRef(false);
  function report(widgets?: BookedDeal['data']) {
    // Reported once: later answers only say what has become of the booking.
    if (!isTold.current) {
      isTold.current = true;
      const deal = extractTOLQDealData(widgets);
      fireCleverTapAndAppsFlyerEvents(source, dealCategory, deal, orderId, currentLocationVariable());
    }
    const bookings = widgets?.find(widget => widget?.__typename === 'DealsInfo')?.data?.bookedDealList;
    const context = convertJsonToString({
      restaurant_id: bookings?.[0]?.restaurantInfo?.id ?? undefined,
      city: currentLocationVariable().city,
      yelvo_status: AppGlobals.isMervanUlmarUser,
    });
    logImpression(EVENTS.RESERVED_TABLE, { screen: BOOKING_SUCCESS, position: 0, context });
  }

  function leave() {
    if (!isCancelled && canGoBack() && leadsBack(source)) goBack();
    else resetNavigationToHome(true);
  }

  const { header, data: widgets } = data?.bookedDealDetail ?? {};
  if (!loading && (error || (data && !widgets?.length))) {
    const bought = hasSucceeded(orderId) ? ERROR_DESCRIPTION_SUCCESS_SCREEN : undefined;
    return (
      <ErrorComponent
        hasBackButton
        handleBackClick={leave}
        description={isCancelled ? cancelled : bought}
        // Bookings are shown to their diner only.
        handleClick={isLoggedIn() ? load : logIn}
      />
    );
  }
  if (loading || !data) return <PageSpinner />;

  const isPurchase = PURCHASES.includes(source);
  const hidesWaysOut = isPurchase || dealCategory === DealCategory.Events_Post_Payment;
  // Where the bar has no back button, "Done" is the only way out.
  const hasFooter = dealCategory !== DealCategory.Events || isPurchase || isCancelled;

  return (
    <View style={styles.page}>
      <FvStatusBar backgroundColor={COLORS.custom.fade_grey} barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      <SmartList
        dataList={widgets}
        dependencies={[data, isCancelling]}
        renderItem={({ item }) => (
          <BookedDealWidget
            widgetCard={item}
            orderId={orderId}
            dealCategory={dealCategory}
            isCancelling={isCancelling}
            handlePress={cancel}
            refresh={refresh}
          />
        )}
        parentContainerStyle={styles.list}
        scrollThresholdTrigger={BAR_FROM}
        onScrollThresholdReached={setShowAppBar}
      />
      {hasFooter && (
        <FooterSection
          usageScreen={screenName}
          sourceScreen={source}
          orderJobId={orderId}
          referalValue={TOLQ_BOOKING}
          dealCategory={dealCategory}
          cantGoBackToPreviousScreen={isCancelled}
        />
      )}
      {!isCancelled && (
        <HelpAppBar
          showAppBar={showAppBar}
          sourceScreen={screenName}
          dealCategory={dealCategory}
          orderId={orderId}
          customParentStyle={{ paddingTop: isAndroid ? top + 20 : top }}
          handleBackClick={leave}
          onSharePress={() => share(header?.shareData)}
          showShareIcon={header?.shareData?.isEnabled ?? undefined}
          hideHelpIcon={hidesWaysOut}
          hideBackButton={hidesWaysOut}
        />
      )}
    </View>
  );
}

function share(shareData?: NonNullable<BookedDeal['header']>['shareData']) {
  const { booking_id, restaurant_id, guest_count } = shareData?.shareClvtData ?? {};
  const booking = { booking_id, restaurant_id, guest_count };
  logClickEvent(EVENTS.SHARE_CLICK, { screen: BOOKING_SUCCESS, context: convertJsonToString(booking) });
  logClevertapEvent(LOG_EVENT_NAME.BOOKED_DEAL_SHARE_CLICK, booking);
  openShareSheet({
    message: shareData?.shareText ?? '',
    onShareError: message => logNRCustomFervolaEvent('share_error', JSON.stringify(message)),
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.custom.fade_grey },
  list: { paddingBottom: 150 },
});
