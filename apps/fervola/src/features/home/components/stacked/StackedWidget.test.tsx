import '@fervola/testing/host';

import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StackedWidget } from './StackedWidget';

const SETTINGS = { buildConfig: { mervanProxyUrl: 'http://server/' }, brenzoHeaders: { token: 't' } };

const widget = (...ids: string[]) => (
  <ApolloContextProvider {...SETTINGS}>
    <ThemeProvider theme={BaseTheme} colorMode="light">
      <StackedWidget
        verticalPosition={3}
        sourceScreen="Home"
        data={{
          tabs: ids.map(id => ({ id, title: id })),
          stackedWidgetInfo: ids.map(id => ({
            tabId: id,
            layout: { displayStyle: 'MINIATURE' },
            stackedDetails: { fervolaRestaurants: { restaurants: [{ info: { id, name: `${id} house` } }] } },
          })),
        }}
      />
    </ThemeProvider>
  </ApolloContextProvider>
);

it('keeps the chosen tab as long as there is one, and then shows the first', async () => {
  await render(widget('Cafe', 'Grill'));
  await fireEvent.press(screen.getByText('Grill'));
  expect(screen.getByText('Grill house')).toBeTruthy();
  await screen.rerender(widget('Bar', 'Grill'));
  expect(screen.getByText('Grill house')).toBeTruthy();
  await screen.rerender(widget('Bar', 'Bakery'));
  expect(screen.getByText('Bar house')).toBeTruthy();
});
