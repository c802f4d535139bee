import type { ApolloClient } from '@apollo/client';
import { hasCancelled } from '@fervola/features/bookings/data/useCancelBooking';
import { toastRef } from '@fervola/shell/toast';
import { bookOnce } from './bookOnce';

jest.mock('@fervola/features/bookings/data/useCancelBooking');

const PLACE = { restaurantId: '1', dealCategory: 'RESERVATION' };
const link = (id: number) => `dovezuzavozo://deal-detail/${id}?dealCategory=RESERVATION`;

/** A restaurant that books another table for each request, and whose answers may get lost. */
function restaurant() {
  const tables = [link(1)];
  const network = { loses: false, isDown: false };
  const client = {
    async query() {
      if (network.isDown) throw new Error('No network');
      const bookedDealList = tables.map(table => ({ actionCta: [{ link: 'tel:1' }, { link: table }] }));
      return { data: { bookingsListDetail: { data: [{ data: { bookedDealList } }] } } };
    },
  } as unknown as ApolloClient;

  async function book() {
    tables.push(link(tables.length + 1));
    if (network.loses) {
      network.isDown = true;
      throw new Error('Answer lost');
    }
    return { statusCode: 0, data: { navigationUrl: tables.at(-1) } };
  }
  const order = (reservationTime = '20:00') =>
    bookOnce(client, { ...PLACE, tolqSlot: { reservationTime } }, book);
  return { tables, network, order };
}

const found = { statusCode: 0, data: { navigationUrl: `${link(2)}&source=DealCart` } };

it('finds the table whose answer got lost before it books another', async () => {
  const { tables, network, order } = restaurant();
  network.loses = true;
  await expect(order()).rejects.toThrow();
  // Nobody can tell yet whether the table is booked, so nothing more is sent.
  await expect(order()).rejects.toThrow();
  network.loses = false;
  network.isDown = false;
  await expect(order()).resolves.toEqual(found);
  expect(tables).toHaveLength(2);
  // Another table is a new order.
  await order();
  expect(tables).toHaveLength(3);
});

it('books anew when the diner has cancelled the table whose answer got lost', async () => {
  const { tables, network, order } = restaurant();
  network.loses = true;
  await expect(order()).rejects.toThrow();
  network.loses = false;
  network.isDown = false;
  jest.mocked(hasCancelled).mockImplementation(orderId => orderId === '2');
  await expect(order()).resolves.toMatchObject({ data: { navigationUrl: link(3) } });
  expect(tables).toHaveLength(3);
  jest.mocked(hasCancelled).mockReset();
});

it('says so when the table that it finds is not the one chosen last', async () => {
  const start = jest.fn();
  toastRef.current = { start };
  const { tables, network, order } = restaurant();
  network.loses = true;
  await expect(order('20:00')).rejects.toThrow();
  network.isDown = false;
  await expect(order('21:00')).resolves.toEqual(found);
  expect(tables).toHaveLength(2);
  expect(start).toHaveBeenCalledWith(expect.stringContaining('earlier booking'), 'warning', undefined);
});
