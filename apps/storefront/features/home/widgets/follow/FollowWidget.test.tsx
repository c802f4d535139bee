import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { FollowWidget } from './FollowWidget';

jest.mock('@react-navigation/native');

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
  await renderWithTheme(<FollowWidget widgetDetails={{ id: 'w', type: 'FOLLOW_WIDGET', data: { cards } }} />);
  expect(screen.getAllByText(/^Store/)).toHaveLength(tiles);
  expect(screen.queryAllByText(/^Show all|^\+/).at(more?.startsWith('+') ? 0 : -1)?.props.children).toBe(
    more,
  );
});
