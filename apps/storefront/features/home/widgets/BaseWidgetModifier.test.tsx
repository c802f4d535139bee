import { useNavigation } from '@react-navigation/native';
import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { type HostInstance, View } from 'react-native';
import { BaseWidgetModifier } from './BaseWidgetModifier';

jest.mock('@react-navigation/native');
jest.useFakeTimers();
(View.prototype as HostInstance).measureInWindow = answer => answer(0, 100, 360, 80);

const navigate = jest.fn();
jest.mocked(useNavigation).mockReturnValue({ navigate });
const events = recordEvents();
const openStore = jest.spyOn(Analytics, 'preNavigateToStore');

it('reports a store that is seen and pressed, and opens it', async () => {
  const data = { id: 's1', slug: 'lamps', name: 'Lamp House' };
  const widget = { id: 'w1', type: 'STORE_WIDGET', cta: { type: 'STORE_HOME', link: 'lamps' }, data };
  const event = {
    category: 'collection-page-widget',
    label: 's1',
    context: JSON.stringify({ widgetId: 'w1', widgetType: 'STORE_WIDGET', storeDetails: data }),
    value: 3,
  };
  await renderWithTheme(<BaseWidgetModifier item={widget} index={3} />);
  await passTime(200);
  // Impressions are sent in the next turn.
  await passTime(1);
  expect(events()).toMatchObject([{ ...event, action: 'impression' }]);

  await fireEvent.press(screen.getByText('Lamp House'));
  expect(events()[1]).toMatchObject({ ...event, action: 'click' });
  expect(openStore.mock.lastCall?.[0]).toMatchObject({ storeId: 's1', link: 'lamps' });
  expect(navigate).toHaveBeenCalledWith('RaviRurev', { slug: 'lamps' });
  // The record belongs to the data cache, and must not change.
  expect(widget.cta).toEqual({ type: 'STORE_HOME', link: 'lamps' });
});
