import { createStack } from '@platform/createStack';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createContext } from '@storefront/shell/createContext';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense, use, useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Dialog } from './overlays/Dialog';
import { Portal, PortalHost } from './Portal';
import { pressBack } from './testing/pressBack';
import { renderWithTheme } from './testing/renderWithTheme';
import { ThemeProvider } from './theme/ThemeProvider';

const texts = () => screen.getAllByTestId('text').map(({ props }) => props.children);

const Screen = ({ shown }: { shown: string[] }) => (
  <PortalHost>
    {shown.map(name => (
      <Portal key={name}>
        <Text testID="text">{name}</Text>
      </Portal>
    ))}
    <Text testID="text">screen</Text>
  </PortalHost>
);

it('draws overlays over the screen, the newest on top', async () => {
  const { rerender } = await render(<Screen shown={['sheet']} />);
  await rerender(<Screen shown={['toast', 'sheet']} />);
  expect(texts()).toEqual(['screen', 'sheet', 'toast']);
  await rerender(<Screen shown={['toast']} />);
  expect(texts()).toEqual(['screen', 'toast']);
});

// When Android adds or drops a view, everything inside it leaves the window for a moment.
it('keeps its views on the phone while overlays come and go', async () => {
  await render(<Screen shown={['sheet']} />);
  for (const text of ['screen', 'sheet'])
    expect(screen.getByText(text).parent?.props).toHaveProperty('collapsable', false);
});

const StoreContext = createContext('none');
const StoreName = () => <Text testID="text">{use(StoreContext)}</Text>;
const App = ({ store }: { store: string }) => (
  <PortalHost>
    <StoreContext value={store}>
      <Portal>
        <StoreName />
      </Portal>
    </StoreContext>
  </PortalHost>
);

it('reads the contexts that its owner stands in', async () => {
  const { rerender } = await render(<App store="Pottery" />);
  await rerender(<App store="Books" />);
  expect(texts()).toEqual(['Books']);
});

const data = Promise.withResolvers<string>();
const Late = () => <Text testID="text">{use(data.promise)}</Text>;

it('keeps the screen while an overlay waits for its data, and draws in place without a host', async () => {
  await render(
    <View>
      <Text testID="text">screen</Text>
      <Portal>
        <Late />
      </Portal>
    </View>,
  );
  expect(texts()).toEqual(['screen']);
  await act(async () => data.resolve('overlay'));
  expect(texts()).toEqual(['screen', 'overlay']);
});

const Address = ({ area }: { area?: Promise<string> }) => {
  if (area) use(area);
  return (
    <Portal>
      <TextInput aria-label="Street" />
    </Portal>
  );
};

it('keeps what was typed while its owner waits for new data', async () => {
  const area = Promise.withResolvers<string>();
  const draw = (address: ReactNode) => (
    <PortalHost>
      <Suspense fallback={<Text>Loading</Text>}>{address}</Suspense>
    </PortalHost>
  );
  const { rerender } = await render(draw(<Address />));
  const street = screen.getByLabelText('Street');
  await rerender(draw(<Address area={area.promise} />));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await act(async () => area.resolve('Indiranagar'));
  expect(screen.getByLabelText('Street')).toBe(street);
});

const Broken = () => {
  throw new Error('No such coupon');
};

const Cart = ({ sheet }: { sheet: ReactNode }) => (
  <PortalHost>
    <ResetErrorBoundary>
      <Text testID="text">cart</Text>
      <Portal>{sheet}</Portal>
    </ResetErrorBoundary>
    <Text testID="text">tabs</Text>
  </PortalHost>
);

it('fails into the error boundary of the screen that opened it, and leaves the others alone', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { rerender } = await render(<Cart sheet={<Broken />} />, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  expect(texts()).toEqual(['tabs']);

  await rerender(<Cart sheet={<Text testID="text">coupons</Text>} />);
  await fireEvent.press(screen.getByText('Retry'));
  expect(texts()).toEqual(['cart', 'tabs', 'coupons']);
});

const Stack = createStack<{ Cart: undefined; Order: undefined }>();
const container = createNavigationContainerRef<{ Cart: undefined; Order: undefined }>();

function AddressSheet() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Dialog open={isOpen} animate={false} onClose={() => setIsOpen(false)}>
      <TextInput aria-label="Street" />
    </Dialog>
  );
}

const Order = () => <Text testID="text">order</Text>;

it('goes out of sight with its screen, be it by a link, and is back with it as it was left', async () => {
  await renderWithTheme(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Cart" component={AddressSheet} />
        <Stack.Screen name="Order" component={Order} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const street = screen.getByLabelText('Street');

  await act(async () => container.navigate('Order'));
  expect(screen.queryByLabelText('Street')).toBeNull();
  expect(screen.getByText('order')).toBeOnTheScreen();

  // The back key is the order's now, not the sheet's.
  await pressBack();
  expect(screen.getByLabelText('Street')).toBe(street);
  await pressBack();
  expect(screen.queryByLabelText('Street')).toBeNull();
});
