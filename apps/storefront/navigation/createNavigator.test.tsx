import { NavigationContainer } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { ApiError } from '@storefront/shell/api/ApiError';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createNavigator } from './createNavigator';
import { lazyScreen } from './lazyScreen';
import { rootContainer } from './rootContainer';
import type { RootRoutes } from './routes';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack = createNavigator<RootRoutes>();
const loadSearch = jest.fn<Promise<{ Search: () => React.ReactNode }>, []>();
const Search = lazyScreen(loadSearch, 'Search');

/** The search above the home. */
async function openSearch() {
  await renderWithTheme(
    <AppStateContext value={{ user: null }}>
      <NavigationContainer ref={rootContainer}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="DorivHome">{() => <Text>At home</Text>}</Stack.Screen>
          <Stack.Screen name="Search" component={Search} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppStateContext>,
  );
  await act(async () => rootContainer.navigate('Search'));
}

const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
const Page = () => <Text>Lamps</Text>;
const broken = (error: Error) => () => {
  throw error;
};

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  loadSearch.mockReset();
});

it('asks again for a screen whose code did not come', async () => {
  loadSearch.mockRejectedValueOnce(new Error('No connection')).mockResolvedValue({ Search: Page });
  await openSearch();
  expect(screen.getByText('Ooops!')).toBeTruthy();
  await press('Retry');
  expect(screen.getByText('Lamps')).toBeTruthy();
});

it('leaves the way back from a screen that fails, and the screen below as it was', async () => {
  loadSearch.mockResolvedValue({ Search: broken(new Error('Unreadable')) });
  await openSearch();
  await press('Back');
  expect(screen.getByText('At home')).toBeTruthy();
});

it.each([404, 410])('offers the way home, not another try, for what is gone (%d)', async statusCode => {
  loadSearch.mockResolvedValue({ Search: broken(new ApiError('', { statusCode })) });
  await openSearch();
  await fireEvent.press(screen.getByText('Go home'));
  expect(screen.getByText('At home')).toBeTruthy();
});
