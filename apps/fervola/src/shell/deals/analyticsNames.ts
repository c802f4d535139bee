import { LOG_SCREEN_NAME } from '../analytics/vocabulary';
import { DealCategory } from '../constants';

const { BAU, TOLQ, Reservation, Events, Prepaid, Default } = DealCategory;

type Names = { [category: string]: string; Default: string };

// Deals, tables and tickets share their screens; analytics tell them apart by these names.

export const BOOKING_SCREEN_NAME: Names = {
  [BAU]: LOG_SCREEN_NAME.DEALSELECTION,
  [TOLQ]: LOG_SCREEN_NAME.DEALSELECTION,
  [Reservation]: LOG_SCREEN_NAME.TABLE_BOOKING,
  [Events]: LOG_SCREEN_NAME.EVENT_TICKET_BOOKING,
  [Prepaid]: LOG_SCREEN_NAME.PREPAID_DEAL_CART,
  [Default]: LOG_SCREEN_NAME.DEALSELECTION,
};
export const BOOKING_REVIEW_SCREEN_NAME: Names = {
  [BAU]: LOG_SCREEN_NAME.DEALSELECTION,
  [TOLQ]: LOG_SCREEN_NAME.DEALSELECTION,
  [Reservation]: LOG_SCREEN_NAME.REVIEW_BOOKING,
  [Events]: LOG_SCREEN_NAME.REVIEW_BOOKING,
  [Prepaid]: LOG_SCREEN_NAME.PREPAID_DEAL_CART,
  [Default]: LOG_SCREEN_NAME.DEALSELECTION,
};
export const BOOKING_SUCCES_SCREEN_NAME: Names = {
  [BAU]: LOG_SCREEN_NAME.BOOKED_DEAL_DETAIL,
  [TOLQ]: LOG_SCREEN_NAME.BOOKED_DEAL_DETAIL,
  [Reservation]: LOG_SCREEN_NAME.BOOKING_SUCCESS,
  [Default]: LOG_SCREEN_NAME.BOOKED_DEAL_DETAIL,
};
export const OBJECT_NAME_FOR_BUY_DEAL: Names = {
  [BAU]: 'buy-deal',
  [TOLQ]: 'buy-deal',
  [Reservation]: 'book-table',
  [Default]: 'buy-deal',
};
export const DEAL_NOTE_OBJECT_NAME: Names = {
  [BAU]: 'buy-deal',
  [TOLQ]: 'buy-deal',
  [Reservation]: 'book-table',
  [Default]: 'buy-deal',
};
export const OBJECT_NAME_OF_DEAL_CATEGORY: Names = {
  [BAU]: 'booking-details',
  [TOLQ]: 'booking-details',
  [Reservation]: 'book-table',
  [Default]: 'booking-details',
};
export const BOOKING_SUCCES_OBJECT_NAME: Names = {
  [BAU]: 'deal-detail',
  [TOLQ]: 'deal-detail',
  [Reservation]: 'booking-details',
  [Default]: 'deal-detail',
};

type Lookup = (category?: string | null) => string;

/** The category's name, or the "Default" one. A category can come from a link: only own keys count. */
const nameIn =
  (names: Names): Lookup =>
  category =>
    (category && Object.hasOwn(names, category) && names[category]) || names.Default;

/** As `nameIn`, but an empty category gives an empty name. */
const nameOrEmptyIn =
  (names: Names): Lookup =>
  category =>
    category === '' ? '' : nameIn(names)(category);

export const getDealCategoryScreenName = nameOrEmptyIn(BOOKING_SCREEN_NAME);
export const getBookingReviewScreenName = nameOrEmptyIn(BOOKING_REVIEW_SCREEN_NAME);
export const getDealPriceObjectName = nameOrEmptyIn(OBJECT_NAME_FOR_BUY_DEAL);
export const getDealNoteObjectName = nameOrEmptyIn(DEAL_NOTE_OBJECT_NAME);
export const getObjectNameOfDealCategory = nameOrEmptyIn(OBJECT_NAME_OF_DEAL_CATEGORY);
export const getBookinSuccessScreenName = nameIn(BOOKING_SUCCES_SCREEN_NAME);
export const getBookinSuccessObjectName = nameIn(BOOKING_SUCCES_OBJECT_NAME);
