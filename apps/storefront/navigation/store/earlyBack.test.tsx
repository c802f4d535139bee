import { pressBack } from '@storefront/design/testing/pressBack';
import { rootContainer } from '@storefront/navigation/rootContainer';
import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';

/** The tabs of a store that has only just opened. */
jest.mock('./HomeTabView', () => ({ HomeTabView: () => null }));

it('leads back from a store whose tabs don’t stand yet', async () => {
  serveConsumer({
    'GET /stores/lune': { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} },
  });
  await renderScreen('RaviRurev', { slug: 'lune' });
  expect(rootContainer.getCurrentRoute()?.name).toBe('RaviRurev');
  await pressBack();
  expect(rootContainer.getCurrentRoute()?.name).not.toBe('RaviRurev');
});
