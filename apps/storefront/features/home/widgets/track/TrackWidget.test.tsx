import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { useCtaHandler } from '../useCtaHandler';
import { TrackWidget } from './TrackWidget';
import type { OrderCard } from './TrackWidgetCard';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }));
jest.mock('../useCtaHandler');
const openCta = jest.fn();
jest.mocked(useCtaHandler).mockReturnValue(openCta);
const events = recordEvents();
const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue();

beforeEach(() => jest.clearAllMocks());

async function draw(...cards: Partial<OrderCard>[]) {
  await renderWithTheme(
    <ToastContext value={[jest.fn(), jest.fn()]}>
      <TrackWidget
        widgetDetails={{
          id: 'w1',
          type: 'TRACK_WIDGET',
          title: 'Orders',
          data: { cards: cards.map((card, at) => ({ id: `o${at}`, status: 'ACTIVE', ...card })) },
        }}
      />
    </ToastContext>,
  );
  // The test gives the slider a window that shows all cards.
  const slider = screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0] as never;
  await fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 9999, height: 130 } } });
  await fireEvent(slider, 'contentSizeChange', 9999, 130);
}

const file = (type: string) => [
  { name: 'Planner', quantity: 1, digitalAssetInfo: { type, value: 'https://a.example' } },
];

it.each<{ order: Partial<OrderCard>; button?: string }>([
  { order: { orderType: 'DIGITAL', items: file('LINK') }, button: 'View Link' },
  { order: { orderType: 'DIGITAL', items: file('ASSET') }, button: 'Download' },
  { order: { orderType: 'DIGITAL', items: [] } },
  { order: { orderType: 'APPOINTMENT', appointmentLink: 'https://m.example' }, button: 'Join' },
  { order: { orderType: 'APPOINTMENT', appointmentLink: 'https://m.example', status: 'DONE' } },
  { order: { items: file('LINK') } },
])('offers “$button” for $order', async ({ order, button }) => {
  await draw(order);
  expect(screen.queryAllByRole('link')).toHaveLength(button ? 1 : 0);
  if (button) expect(screen.getByText(button)).toBeTruthy();
});

it('opens a meeting without opening its order, and an order by the rest of its card', async () => {
  const cta = { type: 'ORDER_DETAILS', link: 'o1' };
  await draw(
    {},
    { cta, slug: 'yoga', storeName: 'Yoga', orderType: 'APPOINTMENT', appointmentLink: 'https://m.example' },
  );
  await fireEvent.press(await screen.findByText('Join'));
  expect(opened).toHaveBeenCalledWith('https://m.example');
  expect(openCta).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Yoga'));
  expect(openCta).toHaveBeenCalledWith(cta, 'yoga');
  expect(events().filter(({ action }) => action === 'click')).toMatchObject([
    {
      category: 'recent-order-join-meet',
      context:
        '{"vendorId":"Yoga","orderId":"o1","position":1,"widgetId":"w1","widgetType":"TRACK_WIDGET","widgetName":"Orders"}',
    },
    {
      category: 'track_recent_orders',
      context:
        '{"position":1,"widgetId":"w1","widgetType":"TRACK_WIDGET","widgetName":"Orders","vendorId":"Yoga","orderId":"o1","isDownloadCTA":false,"meetJoinPresent":true}',
    },
  ]);
});

it('loses only the order that is broken', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await draw(
    { storeName: 'Kiln', items: 7 as never },
    { storeName: 'Yoga' },
    { storeName: 'Gone', status: '' },
  );
  expect(await screen.findByText('Yoga')).toBeTruthy();
  expect([screen.queryByText('Kiln'), screen.queryByText('Gone')]).toEqual([null, null]);
});
