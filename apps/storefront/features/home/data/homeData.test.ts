import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { fetchNow, readData, resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { type CardPage, DorivHome, MoreWidgets, TrackOrderWidgets } from './home';
import { BulkFollowedStores } from './visitedAndFollowedStores';

const request = jest.spyOn(network, 'send');
const respond = (data: unknown) => request.mockResolvedValueOnce(answer({ statusCode: 0, data }));

const home = DorivHome(null);
const dataOfWidget = (id: string) =>
  readData(home)?.widgets.find(widget => widget.id === id)?.data as CardPage | undefined;

beforeEach(() => {
  resetData();
  request.mockReset();
});

const GRID = {
  id: 'grid',
  type: 'GRID_WIDGET',
  data: { layout: 2, cards: ['a', 'b'], metadata: { nextPageCursor: 'p2' } },
};
const ORDERS = { id: 'orders', type: 'GRID_WIDGET', context: { subType: 'RECENT_ORDERS' } };

it('keeps what of the feed can be drawn', async () => {
  for (const id of ['s2', 's1']) RecentDorivTracker.getInstance().add(id);
  respond({
    widgets: [null, 'x', { id: 'a' }, { type: 'GRID_WIDGET' }, GRID, { ...GRID, title: 'again' }, ORDERS],
  });
  const { widgets } = await fetchNow(home);
  expect(widgets.map(({ id }) => id)).toEqual(['grid', 'orders']);
  expect(request.mock.lastCall?.[0].url).toMatch(/\?lat=&lng=&visited=s1%2Cs2$/);

  respond({ widgets: { not: 'a list' } });
  expect((await fetchNow(home)).widgets).toEqual([]);
});

describe('the next page of a grid', () => {
  const more = (widgetId: string, lastPageCursor = 'p2') =>
    fetchNow(MoreWidgets({ lat: '', lng: '', widgetId, lastPageCursor }));

  it('stands behind the cards of the feed, until there is no further one', async () => {
    writeData(home, { widgets: [GRID, ORDERS] });
    respond({ cards: ['c'], metadata: { nextPageCursor: 'p3' } });
    await more('grid');
    expect(dataOfWidget('grid')).toEqual({
      layout: 2,
      cards: ['a', 'b', 'c'],
      metadata: { nextPageCursor: 'p3' },
    });

    respond({ cards: ['d'] });
    await more('grid', 'p3');
    expect(dataOfWidget('grid')).toEqual({ layout: 2, cards: ['a', 'b', 'c', 'd'] });
  });

  it('is added once, however often it arrives', async () => {
    writeData(home, { widgets: [GRID] });
    for (const _ of [1, 2]) {
      respond({ cards: ['c'], metadata: { nextPageCursor: 'p3' } });
      await more('grid');
    }
    expect(dataOfWidget('grid')?.cards).toEqual(['a', 'b', 'c']);
  });

  it.each(['unknown', 'orders'])('changes nothing for the widget “%s”', async widgetId => {
    const feed = { widgets: [GRID, ORDERS] };
    writeData(home, feed);
    respond({ cards: ['c'] });
    await more(widgetId);
    expect(readData(home)).toEqual(feed);
  });
});

it('shows the orders as they are now, and only in the first widget of them', async () => {
  writeData(home, {
    widgets: [
      { ...ORDERS, data: { cards: ['old'], note: 1 } },
      { ...ORDERS, id: 'second' },
    ],
  });
  respond({ cards: ['new'] });
  await fetchNow(TrackOrderWidgets({ widgetId: 'orders' }));
  expect(readData(home)?.widgets.map(({ type }) => type)).toEqual(['TRACK_WIDGET', 'GRID_WIDGET']);
  expect(dataOfWidget('orders')).toEqual({ cards: ['new'], note: 1 });
});

it('leaves the feed as it is drawn while the orders are the same', async () => {
  respond({ widgets: [{ ...ORDERS, data: { cards: ['mug'] } }] });
  await fetchNow(home);
  const drawn = readData(home);
  respond({ cards: ['mug'] });
  await fetchNow(TrackOrderWidgets({ widgetId: 'orders' }));
  expect(readData(home)).toBe(drawn);
});

it('pages through the followed stores, each of them once, even when a page ends with a known one', async () => {
  const store = (id: string) => ({ id });
  const first = BulkFollowedStores({ pageSize: 2 });
  const held = () => readData(first)?.map(({ id }) => id);
  const cursor = () => readData(first)?.at(-1)?.lastKeyCursor;

  respond({ stores: [store('a'), store('b')], lastKeyCursor: 'p2' });
  await fetchNow(first);
  expect([held(), cursor()]).toEqual([['a', 'b'], 'p2']);

  respond({ stores: [store('c'), store('a')], lastKeyCursor: 'p3' });
  await fetchNow(BulkFollowedStores({ pageSize: 2, cursor: 'p2' }));
  expect([held(), cursor()]).toEqual([['a', 'b', 'c'], 'p3']);

  respond({ stores: [store('b')], lastKeyCursor: '' });
  await fetchNow(BulkFollowedStores({ pageSize: 2, cursor: 'p3' }));
  expect([held(), cursor()]).toEqual([['a', 'b', 'c'], '']);
});
