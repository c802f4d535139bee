import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, type HostInstance, View } from 'react-native';
import { SpotlightWidget } from './SpotlightWidget';

jest.mock('@react-navigation/native');
jest.useFakeTimers();

// Tests lay nothing out, so every view is given the page's scroll position.
let top = 100;
(View.prototype as HostInstance).measureInWindow = answer => answer(0, top, 360, 300);

const events = recordEvents();
const told = () => events().map(({ category, label, value }) => [category, label, value]);

async function scrollPage(to: number) {
  top = to;
  await fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { y: -to } } });
  await passTime(200);
  // Impressions are sent in the next turn.
  await passTime(1);
}

it('tells of the card at rest once, not of the one that peeks in, and of it again when it comes back', async () => {
  const cards = ['a', 'b', 'c'].map(id => ({ id, name: `Store ${id}` }));
  await renderWithTheme(
    <IOScrollView testID="page">
      <SpotlightWidget widgetDetails={{ id: 'w', type: 'SPOTLIGHT_WIDGET', data: { cards } }} />
    </IOScrollView>,
  );
  await scrollPage(100);
  const widget = ['spotlight-widget', '', undefined];
  const seen = [widget, ['spotlight-widget-store-card', 'a', 0]];
  expect(told()).toEqual(seen);

  // A card takes 0.82 of the width, with 16 between two cards.
  const x = 2 * (Math.ceil(0.82 * (Dimensions.get('window').width - 32)) + 16);
  const [, list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  expect(2 * list?.props.snapToInterval).toBe(x);
  await fireEvent(list as never, 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x } },
  });
  await passTime(1);
  seen.push(['spotlight-widget-store-card', 'c', 2]);
  expect(told()).toEqual(seen);

  await scrollPage(5000);
  await scrollPage(100);
  seen.push(widget, ['spotlight-widget-store-card', 'c', 2]);
  expect(told()).toEqual(seen);
});
