import { act, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { Text, View } from 'react-native';
import { Portal, PortalHost } from './Portal';
import { carryIntoPortals } from './portalContexts';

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

const StoreContext = carryIntoPortals(createContext('none'));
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

it('brings along the contexts that its owner stands in', async () => {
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
