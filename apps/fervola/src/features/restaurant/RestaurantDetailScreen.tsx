import { useReactiveVar } from '@apollo/client/react';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { useNativeBars } from '@fervola/components/FvStatusBar';
import { HelpAppBar } from '@fervola/components/HelpAppBar';
import { PayBillCta } from '@fervola/components/PayBillCta';
import { SmartList, type SmartListHandle } from '@fervola/components/SmartList';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import type { TicketContext } from '@fervola/features/payment/data/useDiscount';
import { usePayBillModal } from '@fervola/features/payment/usePayBillModal';
import { ApolloContext } from '@fervola/graphql/ApolloContext';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { type RdpBaseQuery, useRdpBaseLazyQuery } from '@fervola/graphql/generated/rdpBase';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { extractRDPEventData } from '@fervola/shell/analytics/extractRDPEventData';
import {
  logClevertapEvent,
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
} from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { ORDER_TYPE, STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { launchDeeplinkForPayBillMigration } from '@fervola/shell/deals/hostLinks';
import { handleNavigation, type LinkCallback } from '@fervola/shell/handleNavigation';
import { goBack, resetNavigationToHome } from '@fervola/shell/navigation';
import { isAndroid } from '@fervola/shell/platformFlags';
import { useScreenBackButton } from '@fervola/shell/useBackButton';
import { useIsInFront } from '@platform/useIsInFront';
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RestaurantCtaList } from './components/RestaurantCtaList';
import { RestaurantDetailWidget } from './components/RestaurantDetailWidget';
import { glimpseOf } from './data/glimpsedRestaurants';
import { RestaurantDetailShimmer } from './RestaurantDetailShimmer';

type Params = {
  restaurantID?: string;
  rid?: string;
  /** Any text starts the payment as soon as the page has loaded. */
  isExpressPayment?: string;
  source?: string;
  /** "Back" opens a new home, which asks the server again. */
  refreshData?: boolean;
  collection?: string;
};
type Props = { route: { params?: Params }; navigation: NativeStackNavigationProp<ParamListBase> };

const { RESTAURANT_DETAIL, RN_RDP_LOAD, FERVOLA_RDP } = LOG_SCREEN_NAME;
const { MERVAN_RESTAURANT_DETAIL_PAGE, MERVAN_SIMILAR_RESTAURANTS } = LOG_EVENT_NAME;
const BAR_FROM = 100;
/** The solid bar's height, below the status bar. */
const BAR_HEIGHT = 85;
const leaveToNewHome = () => resetNavigationToHome(true);

/** All about one restaurant, with the ways to book and to pay. */
export function RestaurantDetailScreen({ route: { params = {} }, navigation }: Props) {
  const { restaurantID, rid, source = '', refreshData = false, collection = '' } = params;
  const restaurantId = restaurantID ?? rid;
  const { updateHeaders } = useContext(ApolloContext);
  const location = useReactiveVar(currentLocationVariable);
  const { top, bottom } = useSafeAreaInsets();
  const list = useRef<SmartListHandle>(null);
  const [showAppBar, setShowAppBar] = useState(false);
  /** The deal that a link had the diner pay for; whatever is paid from here later belongs to it, too. */
  const deal = useRef<TicketContext>({});

  const { run, data, loading, error } = useOnDemandQuery(useRdpBaseLazyQuery, logPage);
  const page = data?.rdpBase;
  const restaurantInfo = page?.rdpCommon?.restInfo;
  const widgets = useMemo(() => page?.data?.filter(widget => widget !== null) ?? [], [page]);
  const place = widgets.find(widget => widget.__typename === 'TimingLocationMenuDetail')?.locationInfo;
  const { payBill, progress } = usePayBillModal();

  usePageLoadLogging(RESTAURANT_DETAIL, data, error);
  usePageLoadLogging(RN_RDP_LOAD, data, error, !AppGlobals.isNativeNavigated, true);
  // After a change to a booking, "back" opens a home that asks the server again.
  useScreenBackButton(refreshData ? leaveToNewHome : undefined);

  function load() {
    // The new list begins at its top.
    setShowAppBar(false);
    run({ restaurantId, subPage: collection });
  }
  const isRestaurant = !!restaurantId && !Number.isNaN(Number(restaurantId));
  const open = useEffectEvent(() => isRestaurant && load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a booking that has changed leads back here, too.
  useEffect(() => {
    open();
  }, [refreshData && params]);

  // Steps that the page takes by itself wait until it is in front: a link may have opened another screen.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && !isRestaurant) goBack();
  }, [isInFront, isRestaurant]);

  /** The host returns either the headers of a new session, or the section of the page to scroll to. */
  const followResult: LinkCallback = result => {
    const { scrollTo } = result;
    if (!scrollTo) {
      updateHeaders(result, load);
      return;
    }
    const index = widgets.findIndex(widget => 'type' in widget && widget.type === scrollTo);
    if (index >= 0) list.current?.scrollToIndex({ index, viewOffset: top + BAR_HEIGHT, animated: true });
  };
  const handleWidgetCta = (link?: string | null) => handleNavigation(link ?? '', followResult);

  function handlePayBill(position?: number, ticketContext?: TicketContext) {
    const { text, cta } = page?.payCta ?? {};
    const cartType = (deal.current.cartType as string | undefined) ?? ORDER_TYPE.FERVOLA;
    const dealCategory = deal.current.dealCategory as string | undefined;
    logNRCustomFervolaEvent('RDPPayButtonPressed', cta?.link || 'No link');
    logClickEvent(EVENTS.PAY_BILL_CLICK, { screen: RESTAURANT_DETAIL, position, context: restaurantId });
    if (cta?.link) {
      handleNavigation(cta.link, followResult, undefined, false, { source: text });
    } else if (AppGlobals.isPayBillXpEnabled) {
      launchDeeplinkForPayBillMigration(
        restaurantId ?? '',
        FERVOLA_RDP,
        cartType,
        dealCategory,
        ticketContext,
      );
    } else {
      payBill({
        restaurantId,
        name: restaurantInfo?.name,
        locality: restaurantInfo?.locality,
        restoLatLng: place,
        cartType,
        sourceScreen: RESTAURANT_DETAIL,
        dealCategory,
        ticketCtx: deal.current,
      });
    }
  }

  // Once for each link, however often the page is loaded again.
  const takeDeal = useEffectEvent(() => {
    const { isExpressPayment, ...context } = params;
    navigation.setParams({ isExpressPayment: undefined });
    deal.current = context;
    handlePayBill(undefined, context);
  });
  const isAwaited = isInFront && !!data && !!params.isExpressPayment;
  useEffect(() => {
    if (isAwaited) takeDeal();
  }, [isAwaited]);

  function logPage(answer: RdpBaseQuery) {
    const { areaName: area, displayableName: locality, city } = location;
    const about = { area, locality, rxID: restaurantId };
    if (source) logImpression(EVENTS.RDP_VIEW_THROUGH_SHARE(restaurantId), { screen: RESTAURANT_DETAIL });
    logImpression(EVENTS.RESTAURANT_DETAILS_VIEW, {
      screen: RESTAURANT_DETAIL,
      position: 0,
      context: convertJsonToString({
        restaurant_id: restaurantId,
        city,
        yelvo_status: AppGlobals.isMervanUlmarUser,
      }),
    });
    const detail = extractRDPEventData(answer, MERVAN_RESTAURANT_DETAIL_PAGE, about);
    logClevertapEvent(MERVAN_RESTAURANT_DETAIL_PAGE, { ...detail, source });
    const similar = extractRDPEventData(answer, MERVAN_SIMILAR_RESTAURANTS, about);
    logClevertapEvent(MERVAN_SIMILAR_RESTAURANTS, similar);
  }

  const hasPhotoOnTop = !loading && !error && widgets.length > 0 && !showAppBar;
  useNativeBars({ barStyle: hasPhotoOnTop ? STATUS_BAR_STYLE.LIGHT_CONTENT : STATUS_BAR_STYLE.DARK_CONTENT });

  if (!loading && (error || (data && !widgets.length)))
    return <ErrorComponent hasBackButton handleClick={load} />;
  if (loading || !data) return <RestaurantDetailShimmer known={glimpseOf(restaurantId)} />;

  const { payCta, ctaList } = page ?? {};
  return (
    <View style={styles.page}>
      <SmartList
        ref={list}
        dataList={widgets}
        dependencies={[data, location, showAppBar]}
        renderItem={({ item, index }) => (
          <RestaurantDetailWidget
            widgetCard={item}
            restaurantId={restaurantId ?? ''}
            index={index}
            handleCta={handleWidgetCta}
            restaurantInfo={restaurantInfo}
            rdpData={data}
            gallery360view={page?.durezoz}
            isScrolledAway={showAppBar}
          />
        )}
        scrollThresholdTrigger={BAR_FROM}
        onScrollThresholdReached={setShowAppBar}
        ListFooterComponent={<View style={{ height: scaleSize(130) + bottom }} />}
      />
      {payCta && (
        <PayBillCta
          text={payCta.text ?? ''}
          primaryLogo={payCta.cloudinaryImageId ?? ''}
          metaInfo={payCta.cta?.metaInfo}
          onPress={() => handlePayBill()}
        />
      )}
      {ctaList && ctaList.ctas?.length !== 0 && (
        <RestaurantCtaList ctas={ctaList.ctas ?? []} onPress={handlePayBill} restaurantId={restaurantId} />
      )}
      <HelpAppBar
        showAppBar={showAppBar}
        restaurantInfo={restaurantInfo}
        restaurantId={restaurantId}
        sourceScreen={RESTAURANT_DETAIL}
        refreshData={refreshData}
        customParentStyle={{ paddingTop: isAndroid ? top + 20 : top }}
        handleBackClick={() => StatusBar.setBarStyle(STATUS_BAR_STYLE.DARK_CONTENT, true)}
      />
      {progress}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.light.background_Primary },
});
