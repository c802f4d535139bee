import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNavigator } from '@storefront/navigation/createNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AuthScreen } from './AuthScreen';

let closeLogin: () => void;

jest.mock('./components/login/AuthModal', () => ({
  AuthModal: ({ onClose }: { onClose: () => void }) => {
    closeLogin = onClose;
    return null;
  },
}));

const Stack = createNavigator();
const Blank = () => null;

type Route = { name: string; params?: object };
type Props = {
  container: ReturnType<typeof createNavigationContainerRef>;
  id: string;
  routes: Route[];
  signedIn?: boolean;
};

/** A stack that opens with these routes; signing in takes the login's away. */
const App = ({ container, id, routes, signedIn }: Props) => (
  <NavigationContainer ref={container} initialState={{ index: routes.length - 1, routes }}>
    <Stack.Navigator id={id} screenOptions={{ headerShown: false }}>
      {['DorivHome', 'Home', 'Cart'].map(name => (
        <Stack.Screen key={name} name={name} component={Blank} />
      ))}
      {!signedIn && <Stack.Screen name="Auth" component={AuthScreen as ComponentType} />}
    </Stack.Navigator>
  </NavigationContainer>
);

it.each([
  [
    'goes back by one screen',
    StoreNavigatorId,
    [{ name: 'Home' }, { name: 'Cart' }, { name: 'Auth' }],
    [
      ['Home', undefined],
      ['Cart', undefined],
    ],
  ],
  [
    'leads from a lone login to the store’s screen it was opened for',
    StoreNavigatorId,
    [{ name: 'Auth', params: { context: 'Cart' } }],
    [['Home', { screen: 'Cart' }]],
  ],
  [
    'leads from a lone login home',
    DorivNavigatorId,
    [{ name: 'Auth' }],
    [['DorivHome', { screen: undefined }]],
  ],
])('%s, whether or not signing in has taken the login away', async (_, id, routes, end) => {
  for (const signsIn of [false, true]) {
    const app = { container: createNavigationContainerRef(), id, routes };
    const { rerender, unmount } = await render(<App {...app} />);
    if (signsIn) await rerender(<App {...app} signedIn />);
    await act(() => closeLogin());
    expect(app.container.getRootState()?.routes.map(({ name, params }) => [name, params])).toEqual(end);
    await unmount();
  }
});
