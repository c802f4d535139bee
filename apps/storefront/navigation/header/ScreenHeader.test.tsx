import { NavigationContainer } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { createNavigator } from '../createNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '../navigatorIds';
import { type ScreenOptions, useScreenOptions } from '../useScreenOptions';

const Stack = createNavigator();
const SHOWN: ScreenOptions = { headerShown: true };

type Props = { id: string; home: string; title: string; count?: number };

/** Pages without the home below them, as after a link. */
function Pages({ id, home, title, count = 1 }: Props) {
  return (
    <NavigationContainer initialState={{ routes: Array(count).fill({ name: 'Page' }) }}>
      <Stack.Navigator id={id} screenOptions={useScreenOptions(SHOWN)}>
        <Stack.Screen name={home} options={{ headerShown: false }}>
          {() => <Text>At home</Text>}
        </Stack.Screen>
        <Stack.Screen name="Page" options={{ headerTitle: title }}>
          {() => null}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

it.each([
  { id: DorivNavigatorId, home: 'DorivHome' },
  { id: StoreNavigatorId, home: 'Home' },
])('the arrow of a lone page leads to $home', async stack => {
  await renderWithTheme(<Pages {...stack} title="Order" />);
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.getByText('At home')).toBeTruthy();
});

it('takes one step back for two quick taps', async () => {
  await renderWithTheme(<Pages id={DorivNavigatorId} home="DorivHome" title="Order" count={3} />);
  const arrows = () => screen.getAllByLabelText('Back', { includeHiddenElements: true });
  const tap = arrows().at(-1)?.props.onClick;
  await act(async () => {
    tap();
    tap();
  });
  expect(arrows()).toHaveLength(2);
});

it.each([
  { name: 'a long title leaves room on a phone', title: 'x'.repeat(21), window: 360, width: '90%' },
  { name: 'a short one needs none', title: 'x'.repeat(20), window: 360, width: '100%' },
])('$name', async ({ title, window, width }) => {
  Dimensions.set({ window: { ...Dimensions.get('window'), width: window } });
  await renderWithTheme(<Pages id={DorivNavigatorId} home="DorivHome" title={title} />);
  expect(StyleSheet.flatten(screen.getByText(title).props.style)).toMatchObject({ width });
});
