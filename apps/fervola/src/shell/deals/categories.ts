import { DEAL_CATEGORY_SINGLE_SUB_PAGE, DealCategory } from '../constants';

type Category = string | null | undefined;

export const isReservation = (category: Category) => category === DealCategory.Reservation;
export const isPrePaid = (category: Category) => category === DealCategory.Prepaid;
export const isPreBook = (category: Category) => category === DealCategory.BAU;

/** The server's name for the category, as `subPage`. */
export function getSubPage(category: Category) {
  if (isReservation(category)) return 'FERVOLA_RESERVATION';
  return category === DealCategory.Events ? 'FERVOLA_EVENTS' : '';
}

/** The `subPage` of the category's dates and slots. */
export function getSinglePageSubPage(category: Category) {
  return DEAL_CATEGORY_SINGLE_SUB_PAGE[isReservation(category) ? DealCategory.Reservation : 'Default'];
}
