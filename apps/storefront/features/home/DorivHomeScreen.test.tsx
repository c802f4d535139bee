import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { act, screen, userEvent } from '@testing-library/react-native';
import { DorivHomeScreen } from './DorivHomeScreen';
import { OnboardingStoriesContextProvider } from './OnboardingStoriesContext';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const request = jest.spyOn(network, 'send');
const user = userEvent.setup();
const Tab = createBottomTabNavigator();

const store = (name: string, data: object = {}) => ({
  id: name,
  type: 'STORE_WIDGET',
  data: { id: name, slug: name, name, ...data },
});
const feed = (...widgets: unknown[]) => answer({ statusCode: 0, data: { widgets } });

const open = () =>
  renderWithTheme(
    <AppStateContainer>
      <OnboardingStoriesContextProvider>
        <NavigationContainer>
          <Tab.Navigator>
            <Tab.Screen name="Explore" component={DorivHomeScreen} />
          </Tab.Navigator>
        </NavigationContainer>
      </OnboardingStoriesContextProvider>
    </AppStateContainer>,
  );

beforeEach(() => {
  resetData();
  request.mockReset();
});

it('leaves the place of a broken widget empty, and draws the others', async () => {
  const broken = store('Broken', { categories: 'none' });
  request.mockResolvedValue(feed(null, broken, { id: 'new', type: 'NEWER_THAN_THIS_APP' }, store('Kiln')));
  await open();
  expect(await screen.findByText('Kiln')).toBeTruthy();
  expect(screen.queryByText('Broken')).toBeNull();
});

it('asks again when the shopper says so: after a failure, and for an empty feed', async () => {
  request.mockRejectedValueOnce(new Error('no network'));
  await open();
  request.mockResolvedValueOnce(feed());
  await user.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Nothing here yet')).toBeTruthy();

  request.mockResolvedValueOnce(feed(store('Kiln')));
  await user.press(screen.getByText('Retry'));
  expect(await screen.findByText('Kiln')).toBeTruthy();
});

it('shows the placeholder while a pulled feed is fetched, and the old feed when that fails', async () => {
  request.mockResolvedValueOnce(feed(store('Kiln')));
  await open();
  await screen.findByText('Kiln');

  let fail: (error: Error) => void = () => {};
  request.mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  const list = screen.getByTestId('home-feed');
  await act(() => list.props.refreshControl.props.onRefresh());
  expect(screen.queryByText('Kiln')).toBeNull();
  await act(async () => fail(new Error('no network')));
  expect(await screen.findByText('Kiln')).toBeTruthy();
});

it('opens the stories from their picture, and closes them at their end', async () => {
  request.mockResolvedValue(feed({ id: 'introduction', type: 'INTRODUCTION_WIDGET' }));
  await open();
  await user.press(await screen.findByRole('button', { name: 'What is Doriv?' }));
  await user.press(await screen.findByText('Next'));
  await user.press(screen.getByText('Next'));
  await user.press(screen.getByText('Start exploring'));
  expect(screen.queryByText('Start exploring')).toBeNull();
});
