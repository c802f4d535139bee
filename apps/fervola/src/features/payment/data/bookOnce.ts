import type { ApolloClient } from '@apollo/client';
import { hasCancelled } from '@fervola/features/bookings/data/useCancelBooking';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { BookingsListDetailDocument } from '@fervola/graphql/generated/bookingsListDetail';
import { localizedString } from '@fervola/graphql/localization';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DEAL_DETAILS_DEEPLINK } from '@fervola/shell/constants';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { showToast } from '@fervola/shell/toast';
import { CartStatusCode, type Verdict } from './Cart';

export type Order = Verdict & { data?: unknown };
type Place = { restaurantId?: string; dealCategory?: string };
type Wish = Place & {
  /** Date, time, guests and offer. */
  tolqSlot?: object;
};

/**
 * Orders whose answer got lost, by diner and place, with the bookings that existed before. Kept beyond the
 * cart.
 */
const lost = new Map<string, { before: string[]; slot: string }>();

/** Links to what the diner has booked at a place, without what was cancelled here. */
async function askForBookings(client: ApolloClient, { restaurantId = '', dealCategory = '' }: Place) {
  const { data } = await client.query({
    query: BookingsListDetailDocument,
    variables: { restaurantId, dealCategory },
    fetchPolicy: 'no-cache',
  });
  const widgets = data?.bookingsListDetail?.data ?? [];
  const bookings = widgets.flatMap(widget => widget?.data?.bookedDealList ?? []);
  const links = bookings.flatMap(booking => booking?.actionCta?.map(cta => cta?.link ?? '') ?? []);
  return links.filter(
    link =>
      link.startsWith(DEAL_DETAILS_DEEPLINK) &&
      !hasCancelled(getScreenNameAndProps(link)?.extraProps.orderId),
  );
}

/**
 * Places an order that costs nothing. After a lost answer it asks the server whether the order exists before
 * it sends another.
 */
export async function bookOnce(
  client: ApolloClient,
  { tolqSlot, ...place }: Wish,
  book: () => Promise<Order | null | undefined>,
): Promise<Order | undefined> {
  const key = JSON.stringify([dinerVariable(), place.restaurantId, place.dealCategory]);
  const slot = JSON.stringify(tolqSlot);

  async function findMade(before: string[]): Promise<Order | undefined> {
    const made = (await askForBookings(client, place)).find(link => !before.includes(link));
    lost.delete(key);
    if (!made) return undefined;
    const source = `source=${AppRoutes.DealSelection.DealCart}`;
    const navigationUrl = `${made}${made.includes('?') ? '&' : '?'}${source}`;
    return { statusCode: CartStatusCode.SUCCESS, data: { navigationUrl } };
  }

  const open = lost.get(key);
  const made = open && (await findMade(open.before));
  // The lost order may be for another time than the one chosen now, so a toast says that it counts.
  if (made && open.slot !== slot) showToast(localizedString('PAYMENT.DEAL-CART.earlier_booking'));
  if (made) return made;

  const before = await askForBookings(client, place).catch(() => undefined);
  const answer = await book().catch(() => undefined);
  if (answer || !before) return answer ?? undefined;
  lost.set(key, { before, slot });
  return findMade(before);
}
