import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { ApiError } from '@storefront/shell/api/ApiError';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { beginSession, endSession } from '@storefront/shell/shopperSession';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { createNavigator, createTabNavigator } from './createNavigator';
import { lazyScreen } from './lazyScreen';
import { rootContainer } from './rootContainer';
import type { MainTabs, RootRoutes } from './routes';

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

const Tabs = createTabNavigator<MainTabs>();

function TextField({ navigation }: BottomTabScreenProps<MainTabs, 'Carts'>) {
  const [text, setText] = useState('');
  useLayoutEffect(() => navigation.setOptions({ headerTitle: 'Who are you?' }), [navigation]);
  return <TextInput accessibilityLabel="Name" value={text} onChangeText={setText} />;
}

const HomeTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Explore">{() => null}</Tabs.Screen>
    <Tabs.Screen name="Carts" component={TextField} />
  </Tabs.Navigator>
);

it('begins each screen anew when a session ends, and leaves open what was open', async () => {
  await renderWithTheme(
    <AppStateContext value={{ user: null }}>
      <NavigationContainer ref={rootContainer}>
        <Stack.Navigator>
          <Stack.Screen name="DorivHome" component={HomeTabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppStateContext>,
  );
  await act(async () => rootContainer.navigate('DorivHome', { screen: 'Carts' }));
  const field = () => screen.getByLabelText('Name');
  await fireEvent.changeText(field(), 'Meera');

  await act(async () => beginSession({ id: 42, token: 'token' }));
  expect(field().props.value).toBe('Meera');
  await act(async () => endSession());
  expect(field().props.value).toBe('');
  expect(screen.getByText('Who are you?')).toBeTruthy();
  expect(rootContainer.getCurrentRoute()?.name).toBe('Carts');
});

const Greeting = () => <Text>{`Hello ${useUserInfo()?.name ?? 'guest'}`}</Text>;
const Greetings = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Explore" component={Greeting} />
  </Tabs.Navigator>
);

it('tells the tabs beneath another page who has logged in since', async () => {
  beginSession({ id: 42, name: 'Meera', token: 'token' });
  await renderWithTheme(
    <AppStateContainer>
      <NavigationContainer ref={rootContainer}>
        <Stack.Navigator>
          <Stack.Screen name="DorivHome" component={Greetings} />
          <Stack.Screen name="Search" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppStateContainer>,
  );
  const greeting = () => screen.getByText(/^Hello/, { includeHiddenElements: true }).props.children;
  expect(greeting()).toBe('Hello Meera');
  await act(async () => rootContainer.navigate('Search'));
  await act(async () => endSession());
  expect(greeting()).toBe('Hello guest');
  await act(async () => beginSession({ id: 43, name: 'Kavita', token: 'token' }));
  expect(greeting()).toBe('Hello Kavita');
});
