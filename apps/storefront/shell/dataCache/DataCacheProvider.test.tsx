import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DataCacheProvider } from './DataCacheProvider';
import { writeData } from './dataCache';
import { defineEndpoint } from './defineEndpoint';
import { useCachedData } from './useCachedData';

const Help = defineEndpoint({ name: 'Help', key: () => 'help', fetch: async () => ({ title: 'Help' }) });

function Title() {
  return <Text>{useCachedData(Help())?.title ?? 'none'}</Text>;
}

it.each([
  ['what the host gives', { help: { title: 'Seeded' }, odd: null }, 'Seeded'],
  ['nothing', undefined, 'none'],
  ['a text', 'help', 'none'],
  ['a text for a result', { help: 'Seeded' }, 'none'],
])('opens with %s, and with nothing from an earlier opening', async (_, initialState, title) => {
  writeData(Help(), { title: 'Of another shopper' });
  await render(<Title />, {
    wrapper: ({ children }) => <DataCacheProvider initialState={initialState}>{children}</DataCacheProvider>,
  });
  expect(screen.getByText(title)).toBeTruthy();
  await screen.unmount();
});
