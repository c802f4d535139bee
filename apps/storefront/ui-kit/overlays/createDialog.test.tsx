import { createStack } from '@platform/createStack';
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { InnerContainer } from '@storefront/navigation/store/InnerContainer';
import { endSession } from '@storefront/shell/shopperSession';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createDialog, DialogOutlet, useOpenDialog } from './createDialog';

type Routes = { Home: undefined; Store: { name: string } };

const clearCart = createDialog<{ store: string }>();
const ClearCart = ({ store, close }: { store: string; close: () => void }) => (
  <Text onPress={close}>{`Clear the cart of ${store}?`}</Text>
);

const Nothing = () => null;

const container = createNavigationContainerRef<Routes>();
const Stack = createStack<Routes>();
const StoreStack = createStack<{ Shop: { name: string }; Product: undefined }>();

/** Kept after the screen is left, like the callback of a pending request. */
let askLate: () => void;
let openProduct: () => void;

const Shop = ({ navigation, route }: { navigation: { navigate: (to: string) => void }; route: object }) => {
  const { name } = (route as { params: { name: string } }).params;
  const open = useOpenDialog(clearCart);
  const ask = () => open({ store: name });
  askLate = ask;
  openProduct = () => navigation.navigate('Product');
  return <Text onPress={ask}>{`Add at ${name}`}</Text>;
};

/** An open store has its own navigation, which isn't told of changes in the one around it. */
const Store = ({ route }: { route: { params: Routes['Store'] } }) => (
  <InnerContainer theme={DefaultTheme}>
    <StoreStack.Navigator>
      <StoreStack.Screen name="Shop" component={Shop} initialParams={route.params} />
      <StoreStack.Screen name="Product" component={Nothing} />
    </StoreStack.Navigator>
  </InnerContainer>
);

const start = () =>
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'Home' }, { name: 'Store', params: { name: 'Dhoop' } }] }}
    >
      <DialogOutlet of={clearCart} Dialog={ClearCart} />
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Nothing} />
        <Stack.Screen name="Store" component={Store} getId={({ params }) => params.name} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const dialog = () => screen.queryByText(/Clear the cart/);

it.each([
  { name: 'a link opens another store', leave: () => container.navigate('Store', { name: 'Kiln' }) },
  { name: 'the store is closed', leave: () => container.goBack() },
  { name: 'the store shows another screen', leave: () => openProduct() },
])('goes when $name, and isn’t opened by an answer that comes later', async ({ leave }) => {
  await start();
  await fireEvent.press(screen.getByText('Add at Dhoop'));
  expect(dialog()).toHaveTextContent('Clear the cart of Dhoop?');

  const askFromDhoop = askLate;
  await act(async () => leave());
  expect(dialog()).toBeNull();
  await act(async () => askFromDhoop());
  expect(dialog()).toBeNull();
});

it('goes with the session', async () => {
  await start();
  await fireEvent.press(screen.getByText('Add at Dhoop'));
  await act(async () => endSession());
  expect(dialog()).toBeNull();
});
