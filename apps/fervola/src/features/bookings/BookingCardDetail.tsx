import { type BookingInfo, BookingInfoSection } from '@fervola/components/BookingInfoSection';
import {
  type BookingCta,
  type BookingOffer,
  OfferInfoSection,
  type TicketContext,
} from '@fervola/components/OfferInfoSection';
import { Separator } from '@fervola/components/Separator';
import { COLORS } from '@fervola/design/theme/colors';
import { getDealCategoryFromDeepLink, getOrderIDFromDeepLink } from '@fervola/design/utilities/bookingLink';
import { usePayBillModal } from '@fervola/features/payment/usePayBillModal';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { CONNECTION_QUALITY, DEAL_DETAILS_DEEPLINK, ORDER_TYPE } from '@fervola/shell/constants';
import { launchDeeplinkForPayBillMigration } from '@fervola/shell/deals/hostLinks';
import { getIdFromLink } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { openGoogleMaps } from '@fervola/shell/utilities/googleMaps';
import { useOnMount } from '@platform/useOnMount';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { leadsBack } from './logic/leadsBack';

type Props = BookingInfo &
  BookingOffer & {
    ctaLink?: string | null;
    /** The booking's pictures of the menu, for the gallery. */
    menuImages?: object | null;
    /** Draws the booking as a ticket. */
    isSideSegmentVisible?: boolean;
    showRestInfo?: boolean;
    orderId?: string | null;
    sourceScreen?: string;
    /** The booking's name in analytics. */
    event?: AnalyticsEvent;
    /** The booking's place in a list. */
    index?: number;
    customStyle?: StyleProp<ViewStyle>;
    address?: string;
  };

const isPayLink = (link?: string | null) => link?.split('/')[2] === 'pay';
const { BOOKING_SUCCESS, BOOKED_DEAL_DETAIL, PAYBILL_LANDING, RESTAURANT_DETAIL, FERVOLA_RDP } =
  LOG_SCREEN_NAME;
/** One booking with its actions. */
export function BookingCardDetail(props: Props) {
  const { restaurantInfo, offerLogo, ticketCtx, menuImages, ctaLink, address = '' } = props;
  const { sourceScreen, event = [], index, isSideSegmentVisible = true } = props;
  const [objectName] = event;
  const { showRestInfo = true, customStyle } = props;
  const actionCta = props.actionCta?.filter(cta => cta != null);
  const firstLink = actionCta?.[0]?.link ?? '';
  const orderId = props.orderId || getOrderIDFromDeepLink(firstLink, DEAL_DETAILS_DEEPLINK);
  const dealCategory = props.dealCategory || getDealCategoryFromDeepLink(firstLink);
  const { lat, long } = restaurantInfo?.locationInfo ?? {};
  const hasFooter = !!offerLogo?.text || !!actionCta?.length;

  useOnMount(() => {
    const offer = convertJsonToString({ offer: offerLogo?.text ?? undefined, orderId, dealCategory });
    logImpression(EVENTS.YOUR_BOOKINGS, { screen: sourceScreen, position: index, context: offer });
    if (sourceScreen === AppRoutes.DetailScreens.Details) {
      const context = convertJsonToString({ dealOrderId: orderId });
      logImpression(event, { screen: RESTAURANT_DETAIL, context });
    } else if (sourceScreen === BOOKING_SUCCESS) {
      const context = convertJsonToString({ booking_status: props.bookingStatus, booking_id: orderId });
      logImpression(EVENTS.BOOKING_CARD_VIEW, { screen: sourceScreen, context });
    }
  });

  const context = (ticketCtx ?? {}) as TicketContext;
  const payRestaurantId = getIdFromLink(actionCta?.find(({ link }) => isPayLink(link))?.link) ?? '';
  const { payBill, progress } = usePayBillModal();

  function payForBooking() {
    if (!AppGlobals.isPayBillXpEnabled) {
      payBill({
        restaurantId: payRestaurantId,
        name: restaurantInfo?.name,
        locality: restaurantInfo?.locality,
        restoLatLng: restaurantInfo?.locationInfo,
        cartType: ORDER_TYPE.DEAL_TICKET_PAYMENT,
        sourceScreen: sourceScreen ?? '',
        dealCategory: props.dealCategory,
        ticketCtx: context,
      });
      return;
    }
    launchDeeplinkForPayBillMigration(
      payRestaurantId,
      showRestInfo ? 'booking_card' : FERVOLA_RDP,
      context.cartType || ORDER_TYPE.FERVOLA,
      context.dealCategory,
      context,
    );
  }

  function followCta(cta?: BookingCta | null) {
    const link = cta?.link?.includes('dailer-app') ? `tel:${cta.link.split('=').at(-1)}` : cta?.link;
    if (isPayLink(link)) payForBooking();
    else if (link?.includes('deal-detail') && leadsBack(sourceScreen)) {
      handleNavigation(link, undefined, undefined, false, { source: sourceScreen });
    } else if (link?.includes('gallery') && menuImages) {
      handleNavigation(link, undefined, undefined, false, { ...menuImages });
    } else {
      handleNavigation(link);
    }
    logCtaClick(link ?? '', cta?.text);
  }

  function logCtaClick(link: string, text?: string | null) {
    const position = getPosition(index);
    if (sourceScreen === PAYBILL_LANDING) {
      const network_strength = CONNECTION_QUALITY.POOR;
      const context = convertJsonToString({ orderid: orderId, cta: link, network_strength });
      logClickEvent(EVENTS.MY_BOOKINGS, { screen: sourceScreen, position: 0, context });
    } else if (link.includes('gallery') || link.includes('tel')) {
      const isOnSuccess = sourceScreen === BOOKING_SUCCESS;
      const object = isOnSuccess ? 'booking-details' : 'deal-detail';
      const { BOOKING_MENU_CLICK, BOOKING_CALL_CLICK } = EVENTS;
      logClickEvent(link.includes('gallery') ? BOOKING_MENU_CLICK(object) : BOOKING_CALL_CLICK(object), {
        screen: isOnSuccess ? BOOKING_SUCCESS : BOOKED_DEAL_DETAIL,
        position: link.includes('tel') ? position : undefined,
        context: convertJsonToString({ dealOrderId: orderId }),
      });
    } else {
      const isDetail = link.includes('deal-detail');
      const click = isDetail ? EVENTS.BOOKING_VIEW_CLICK(objectName) : event;
      const context = convertJsonToString({
        ctaTitle: text ?? undefined,
        ctaDeeplink: link || undefined,
        orderid: orderId,
        booking_id: orderId,
        dealCategory,
      });
      logClickEvent(link.includes('pay') ? EVENTS.BOOKING_PAY_CLICK(objectName) : click, {
        screen: sourceScreen ?? '',
        position,
        context,
      });
    }
  }

  const logContact = (contact: AnalyticsEvent) =>
    logClickEvent(contact, {
      screen: sourceScreen ?? '',
      position: getPosition(index),
      context: convertJsonToString({ dealCategory, orderId, booking_id: orderId }),
    });

  return (
    <Container ctaLink={ctaLink}>
      {progress}
      <View testID="bookingCardDetailId" style={isSideSegmentVisible && [styles.ticket, customStyle]}>
        <View style={[isSideSegmentVisible && styles.upper, !hasFooter && styles.closed]}>
          <BookingInfoSection
            {...props}
            testID="booking-info-section"
            dealCategory={dealCategory}
            showRestInfo={showRestInfo}
            hasLocation={!!lat && !!long}
            hasPhoneNumber={!!restaurantInfo?.phoneNumber}
            onLocationPress={() => {
              openGoogleMaps(lat ?? '', long ?? '', address);
              logContact(EVENTS.BOOKING_MAPS_CLICK(objectName));
            }}
            onCallPress={() => {
              logContact(EVENTS.BOOKING_CALL_CLICK(objectName));
              handleNavigation(`tel:${restaurantInfo?.phoneNumber}`);
            }}
          />
        </View>
        {hasFooter && <Separator isSideSegmentVisible={isSideSegmentVisible} />}
        {offerLogo && (
          <View style={isSideSegmentVisible && styles.lower}>
            <OfferInfoSection
              {...props}
              actionCta={actionCta}
              testID="offer-info-section"
              isSideSegmentVisible={isSideSegmentVisible}
              handlePrimaryButtonPress={() => followCta(actionCta?.[0])}
              handleSecondaryButtonPress={() => followCta(actionCta?.[1])}
            />
          </View>
        )}
      </View>
    </Container>
  );
}

/** Makes the whole card pressable when there is a link. */
export const Container = ({ ctaLink, children }: { ctaLink?: string | null; children: ReactNode }) =>
  ctaLink ? (
    <Pressable testID="clickable-booking-card-container" onPress={() => handleNavigation(ctaLink)}>
      {children}
    </Pressable>
  ) : (
    <View>{children}</View>
  );

const { grey5 } = COLORS.custom;
const RADIUS = 20;

const styles = StyleSheet.create({
  ticket: {
    marginVertical: 20,
    marginHorizontal: 16,
    borderRadius: RADIUS,
    backgroundColor: COLORS.light.background_Primary,
  },
  upper: {
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: grey5,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  closed: {
    borderColor: grey5,
    borderBottomWidth: 1,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  lower: {
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: grey5,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
});
