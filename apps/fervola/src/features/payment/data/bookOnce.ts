import type { ApolloClient } from '@apollo/client';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { BookingsListDetailDocument } from '@fervola/graphql/generated/bookingsListDetail';
import type { CreateOrderQuery } from '@fervola/graphql/generated/createOrder';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DEAL_DETAILS_DEEPLINK } from '@fervola/shell/constants';
import { CartStatusCode } from './Cart';

type Order = Pick<NonNullable<CreateOrderQuery['createOrder']>, 'statusCode' | 'data'> & {
  statusMessage?: string | null;
};
type Place = { restaurantId?: string; dealCategory?: string };

/** What stood booked before an order whose answer got lost, by diner and place. Outlives the cart. */
const lost = new Map<string, string[]>();

/** Links to what the diner has booked at a place. */
async function askForBookings(client: ApolloClient, { restaurantId = '', dealCategory = '' }: Place) {
  const { data } = await client.query({
    query: BookingsListDetailDocument,
    variables: { restaurantId, dealCategory },
    fetchPolicy: 'no-cache',
  });
  const widgets = data?.bookingsListDetail?.data ?? [];
  const bookings = widgets.flatMap(widget => widget?.data?.bookedDealList ?? []);
  const links = bookings.flatMap(booking => booking?.actionCta?.map(cta => cta?.link ?? '') ?? []);
  return links.filter(link => link.startsWith(DEAL_DETAILS_DEEPLINK));
}

/** Books what costs nothing. After a lost answer the server is asked what became of it before anything is sent again. */
export async function bookOnce<Answer extends Order>(
  client: ApolloClient,
  place: Place,
  book: () => Promise<Answer | null | undefined>,
): Promise<Answer | Order | undefined> {
  const key = JSON.stringify([dinerVariable(), place.restaurantId, place.dealCategory]);

  async function findMade(before: string[]): Promise<Order | undefined> {
    const made = (await askForBookings(client, place)).find(link => !before.includes(link));
    lost.delete(key);
    if (!made) return undefined;
    const source = `source=${AppRoutes.DealSelection.DealCart}`;
    const navigationUrl = `${made}${made.includes('?') ? '&' : '?'}${source}`;
    return { statusCode: CartStatusCode.SUCCESS, data: { navigationUrl } };
  }

  const open = lost.get(key);
  const made = open && (await findMade(open));
  if (made) return made;

  const before = await askForBookings(client, place).catch(() => undefined);
  const answer = await book().catch(() => undefined);
  if (answer || !before) return answer ?? undefined;
  lost.set(key, before);
  return findMade(before);
}
