import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Provider } from '@storefront/design/Provider';
import { passTime } from '@storefront/design/testing/passTime';
import { getBookmarkMeta, setBookmarkMeta } from '@storefront/features/account/data/bookmarkMeta';
import { AppStateContext, type AppUser } from '@storefront/shell/app-state/appState';
import { Counter } from '@storefront/shell/Counter';
import { ShopFrontTimeProvider } from '@storefront/shell/ShopFrontTimeContext';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StoreContext } from '../data/StoreContext';
import type { StoreRecord } from '../data/StoreDetail';
import { FirstTimeSaveKivoModal } from './FirstTimeSaveKivoModal';
import { SaveKivoPopUp } from './SaveKivoPopUp';

const platform = { platformOS: 'web' };
jest.mock('@platform/platformOS', () => ({
  get platformOS() {
    return platform.platformOS;
  },
}));
jest.useFakeTimers();

const Stack = createNativeStackNavigator();

async function openStore(
  Prompt: ComponentType,
  { user = null as AppUser | null, variant = 'popUpScreeen' } = {},
) {
  const store = {
    storeId: '42',
    slug: 'lune',
    userMetadata: { userExperiments: { saveLaterXpVariant: variant } },
  } as StoreRecord;
  await render(
    <AppStateContext value={{ user }}>
      <ShopFrontTimeProvider>
        <Provider>
          <ToastProvider>
            <StoreContext value={{ store }}>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="Shop" component={Prompt} />
                </Stack.Navigator>
              </NavigationContainer>
            </StoreContext>
          </ToastProvider>
        </Provider>
      </ShopFrontTimeProvider>
    </AppStateContext>,
  );
}

async function lookAround(seconds: number) {
  for (let second = 0; second < seconds; second += 1) await passTime(1000);
}
const question = () => screen.queryByText('Loving our store?');

afterEach(() => {
  platform.platformOS = 'web';
});

it('asks a guest to save the store after ten seconds, and not again once that is closed', async () => {
  await openStore(SaveKivoPopUp);
  await lookAround(9);
  expect(question()).toBeNull();
  await lookAround(1);
  await fireEvent.press(screen.getByText('Skip now'));
  await lookAround(20);
  expect(question()).toBeNull();
  expect(Counter.getInstance().get('app_nudge_closed')).toBe(1);
});

it.each([
  ['in the phone app', 'android', {}],
  ['a shopper who is known', 'web', { user: { id: '7' } }],
  ['where the server doesn’t try it out', 'web', { variant: 'stickAtTop' }],
])('doesn’t ask %s', async (_, os, options) => {
  platform.platformOS = os;
  await openStore(SaveKivoPopUp, options);
  await lookAround(12);
  expect(question()).toBeNull();
});

it('congratulates once on the first saved store', async () => {
  await setBookmarkMeta(true);
  await openStore(FirstTimeSaveKivoModal);
  await act(async () => {});
  await fireEvent.press(screen.getByText('Okay, awesome!'));
  expect(screen.queryByText('Okay, awesome!')).toBeNull();
  expect(await getBookmarkMeta()).toBe(false);
});
