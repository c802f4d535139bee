import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { StoreFollowStatus } from '@storefront/features/store/data/StoreFollowStatus';
import { writeData } from '@storefront/shell/dataCache/dataCache';
import { act, screen } from '@testing-library/react-native';
import type { FollowedStoreRecord } from './FollowedStore';
import { FollowWidget } from './FollowWidget';

jest.mock('@react-navigation/native');

const draw = (cards: FollowedStoreRecord[]) =>
  renderWithTheme(<FollowWidget widgetDetails={{ id: 'w', type: 'FOLLOW_WIDGET', data: { cards } }} />);

it.each([
  { stores: 8, tiles: 8, more: undefined },
  { stores: 9, tiles: 8, more: 'Show all' },
  { stores: 12, tiles: 8, more: '+1' },
  { stores: 20, tiles: 8, more: '+9' },
])('has $tiles tiles and “$more” for $stores stores', async ({ stores, tiles, more }) => {
  const cards = Array.from({ length: stores }, (_, at) => ({
    id: `${at}`,
    slug: `s${at}`,
    name: `Store ${at}`,
  }));
  await draw(cards);
  expect(screen.getAllByText(/^Store/)).toHaveLength(tiles);
  expect(screen.queryAllByText(/^Show all|^\+/).at(more?.startsWith('+') ? 0 : -1)?.props.children).toBe(
    more,
  );
});

it('lets go of a store that is no longer followed, and takes it back', async () => {
  const follow = (is: boolean) =>
    act(async () => writeData(StoreFollowStatus({ storeId: 'kiln' }), { follow: is }));
  await draw([
    { id: 'kiln', slug: 'kiln', name: 'Kiln' },
    { id: 'lune', slug: 'lune', name: 'Lune' },
  ]);
  await follow(false);
  expect([screen.queryByText('Kiln'), screen.queryByText('Lune')]).toEqual([null, expect.anything()]);
  await follow(true);
  expect(screen.getByText('Kiln')).toBeTruthy();
});
