import type { ApolloClient } from '@apollo/client';
import { bookOnce } from './bookOnce';

const PLACE = { restaurantId: '1', dealCategory: 'RESERVATION' };
const link = (id: number) => `dovezuzavozo://deal-detail/${id}?dealCategory=RESERVATION`;

/** A restaurant that books a table each time it is asked to; its answers may get lost. */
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
  return { tables, network, order: () => bookOnce(client, PLACE, book) };
}

const found = { statusCode: 0, data: { navigationUrl: `${link(2)}&source=DealCart` } };

it('finds the table whose answer got lost before it books another', async () => {
  const { tables, network, order } = restaurant();
  network.loses = true;
  await expect(order()).rejects.toThrow();
  // Nobody can tell yet: nothing more is sent.
  await expect(order()).rejects.toThrow();
  network.loses = false;
  network.isDown = false;
  await expect(order()).resolves.toEqual(found);
  expect(tables).toHaveLength(2);
  // Another table is another wish.
  await order();
  expect(tables).toHaveLength(3);
});
