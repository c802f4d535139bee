import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { GUEST, renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen } from '@testing-library/react-native';

const row = (slug: string) => ({
  id: `row-${slug}`,
  type: 'STORE_WIDGET',
  data: { id: slug, slug, name: `The ${slug}`, enabled: true },
  cta: { type: 'STORE_HOME', link: slug },
});

it('pages through the stores that are followed, to the last', async () => {
  const { answers, asked } = serveConsumer({
    'GET /home/stores/followed': { stores: [row('cup'), row('bowl')], lastKeyCursor: '15' },
  });
  await renderScreen('BulkFollowedStores');
  const list = await screen.findByText('The bowl');
  answers['GET /home/stores/followed'] = { stores: [row('vase')] };
  await fireEvent(list, 'endReached');
  await fireEvent(await screen.findByText('The vase'), 'endReached');
  expect(asked.filter(request => request.includes('followed'))).toEqual([
    'GET /home/stores/followed?nextPageCursor=&limit=15',
    'GET /home/stores/followed?nextPageCursor=15&limit=15',
  ]);
});

it('leads back into a store that was opened lately, and tells it first', async () => {
  const events = recordEvents();
  for (const id of ['cup', 'bowl']) RecentDorivTracker.getInstance().add(id);
  const { asked } = serveConsumer({ 'GET /home/stores/visited': [row('bowl'), row('cup')] });
  await renderScreen('RecentDoriv');
  await fireEvent.press(await screen.findByText('The cup'));
  expect(asked).toContain('GET /home/stores/visited?visited=bowl%2Ccup');
  expect(asked.join()).toContain('GET /stores/cup');
  expect(events().find(({ action }) => action === 'click')).toMatchObject({
    category: 'cup',
    context: 'row-cup',
    value: 1,
  });
});

it('leads a guest home from the account', async () => {
  const { asked } = serveConsumer({ 'GET /home': { widgets: [] } });
  await renderScreen('DorivMyAccount', undefined, { shopper: GUEST });
  expect(await screen.findByText('Nothing here yet')).toBeTruthy();
  expect(asked.join()).not.toContain('/orders');
});
