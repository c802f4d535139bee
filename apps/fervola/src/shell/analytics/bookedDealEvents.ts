import type { BookedDealDetailQuery } from '@fervola/graphql/generated/bookedDealDetail';
import { AppRoutes } from '../AppRoutes';
import { isReservation } from '../deals/categories';
import { WIDGET_TYPE } from '../enumerations';
import type { HostLocation } from '../host/MervanYelvoNativeModule';
import { isAndroid } from '../platformFlags';
import { logAppsflyerEvent, logClevertapEvent } from './logging';
import { APPSFLYER_PAYMENT_EVENT_NAME, LOG_APPSFLYER_EVENT_NAME, LOG_EVENT_NAME } from './vocabulary';

type Widgets = NonNullable<BookedDealDetailQuery['bookedDealDetail']>['data'];
type WidgetData<Name extends string> = NonNullable<
  Extract<NonNullable<NonNullable<Widgets>[number]>, { __typename: Name; data: unknown }>['data']
>;
type Bill = WidgetData<'DealBillDetails'>;
type Booking = NonNullable<NonNullable<WidgetData<'DealsInfo'>['bookedDealList']>[number]>;

type DealRecord = Partial<
  Pick<Bill, 'amount'> &
    Pick<
      Booking,
      'dateTimeInfo' | 'restaurantInfo' | 'offerLogo' | 'bookingStatus' | 'bookingStatusEventName'
    >
> & {
  guestCount?: Bill['guestCount'] | Booking['guestCount'];
  dealDetailsDeeplink?: string;
  restauratntId?: string;
};

const RESTAURANT_LINK = 'dovezuzavozo://details/';

/** Collects the details that marketing events report from a booked deal's widgets. */
export function extractTOLQDealData(widgets?: Widgets): DealRecord {
  const deal: DealRecord = {};
  for (const widget of widgets ?? []) {
    switch (widget?.__typename) {
      case WIDGET_TYPE.DealBillDetails:
        deal.amount = widget.data?.amount;
        deal.guestCount = widget.data?.guestCount;
        break;
      case WIDGET_TYPE.DealsInfo: {
        const booking = widget.data?.bookedDealList?.[0];
        deal.dateTimeInfo = booking?.dateTimeInfo;
        deal.restaurantInfo = booking?.restaurantInfo;
        deal.offerLogo = booking?.offerLogo;
        deal.dealDetailsDeeplink = booking?.bookingDetailDeeplink ?? '';
        deal.guestCount = booking?.guestCount;
        deal.bookingStatus = booking?.bookingStatus;
        deal.bookingStatusEventName = booking?.bookingStatusEventName;
        break;
      }
      case WIDGET_TYPE.ActionItem:
        deal.restauratntId = widget.data?.cta?.link?.split(RESTAURANT_LINK)[1] ?? '';
        break;
    }
  }
  return deal;
}

/** Routes from which an existing booking is opened again. */
const REVISITING_ROUTES: string[] = [
  AppRoutes.HomeScreens.HomeMain,
  AppRoutes.BookingsListDetailScreen.BookingsListDetail,
  AppRoutes.DetailScreens.Details,
];

/** Reports a deal just bought or a table just booked to the marketing services. Every call sends anew. */
export function fireCleverTapAndAppsFlyerEvents(
  sourceRoute: string | undefined,
  dealCategory: string | null | undefined,
  deal: DealRecord | undefined,
  bookingId: string | undefined,
  location: Partial<HostLocation> = {},
) {
  if (!deal || REVISITING_ROUTES.includes(sourceRoute ?? '')) return;

  const { amount, restaurantInfo, restauratntId } = deal;
  const date = deal.dateTimeInfo?.date ?? '';
  const time = deal.dateTimeInfo?.timeString ?? '';
  const { city } = location;
  const slot = slotText(`${date} ${time}`);
  const common = {
    customerPaidAmount: amount ?? '0',
    dealTitle: deal.offerLogo?.text ?? '',
    coverCount: String(deal.guestCount ?? ''),
    rxID: restauratntId ?? '',
    rxName: restaurantInfo?.name ?? '',
    rxLocality: restaurantInfo?.locality ?? '',
    city,
  };

  if (isReservation(dealCategory)) {
    if (!deal.bookingStatusEventName) return;
    logClevertapEvent(deal.bookingStatusEventName, {
      ...common,
      bookingId,
      bookingSlot: slot,
      cxReadableDate: `${date}, ${time}`,
      bookingDetailScreenLink: deal.dealDetailsDeeplink ?? '',
    });
    return;
  }

  logClevertapEvent(LOG_EVENT_NAME.FERVOLA_TOLQ_DEAL_PURCHASE, {
    ...common,
    dealPurchaseOrderId: bookingId,
    dealBookingSlot: slot,
    tolqDeal: 'true',
  });
  logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_AF_TOLQ_DEAL_PURCHASE, {
    af_currency: APPSFLYER_PAYMENT_EVENT_NAME.CURRENCY,
    af_deal_purchase_order_id: bookingId,
    af_content_type: APPSFLYER_PAYMENT_EVENT_NAME.TYPE_RESTAURANT,
    af_restaurant_id: restauratntId,
    af_city: city,
    af_revenue: amount,
    af_customer_paid_amount: amount,
    af_cx_locality: location.areaName,
  });
}

/** On Android the services take the date as text, elsewhere as seconds since 1970. */
function slotText(dateText: string) {
  const seconds = Date.parse(dateText) / 1000;
  return isAndroid || Number.isNaN(seconds) ? dateText : String(seconds);
}
