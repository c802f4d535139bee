import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import AsyncStorage from '@react-native-async-storage/async-storage';

const STORAGE_KEY = '@doriv_analyticsEvents';

type Sent = Record<string, unknown>;

/** A fresh start of the app's analytics, with the collector reachable or not. */
function open() {
  const collector = { isUp: true, status: 200, batches: [] as Sent[][] };
  network.send = async ({ body }) => {
    if (!collector.isUp) throw new Error('Network Error');
    if (collector.status < 400) collector.batches.push(JSON.parse(String(body)));
    return answer('', collector.status);
  };
  let analytics: typeof import('./Analytics').Analytics | undefined;
  jest.isolateModules(() => {
    jest.doMock('@platform/network', () => ({ network }));
    require('../AppConfig').AppConfig.ANALYTICS_ENABLED = 'true';
    analytics = require('./Analytics').Analytics;
  });
  if (!analytics) throw new Error('no analytics');
  const stop = analytics.start();
  const sent = () => collector.batches.flat();
  return { analytics, collector, sent, stop };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

it('sends ten events every three seconds, and all of them when the app leaves the foreground', async () => {
  const { analytics, collector, sent } = open();
  for (let index = 0; index < 25; index++) analytics.clickEvent({ category: `click-${index}` });
  await pass(3000);
  expect(collector.batches.map(batch => batch.length)).toEqual([10]);
  analytics.flushAllEvents();
  await pass(0);
  expect(sent().map(event => event.category)).toEqual(
    Array.from({ length: 25 }, (_, index) => `click-${index}`),
  );
});

it('loses nothing in an hour offline and a restart', async () => {
  const first = open();
  first.collector.isUp = false;
  first.analytics.clickEvent({ category: 'offline' });
  await pass(3_600_000);
  first.analytics.clickEvent({ category: 'last' });
  first.analytics.flushAllEvents();
  await pass(0);
  first.stop();

  const second = open();
  await pass(6000);
  expect(second.sent().map(event => event.category)).toEqual(['offline', 'last']);
  expect(await AsyncStorage.getItem(STORAGE_KEY)).toBeNull();
});

it('still sends when an older opening of the app ends after a newer one has begun', async () => {
  const { analytics, sent, stop } = open();
  analytics.start();
  stop();
  analytics.clickEvent({ category: 'later' });
  await pass(3000);
  expect(sent().map(event => event.category)).toEqual(['later']);
});

it('drops a batch that the collector refuses, so that later ones get through', async () => {
  const { analytics, collector, sent } = open();
  collector.status = 400;
  analytics.clickEvent({ category: 'odd' });
  await pass(3000);
  collector.status = 200;
  analytics.clickEvent({ category: 'good' });
  await pass(3000);
  expect(sent().map(event => event.category)).toEqual(['good']);
});

it.each(['{', '5', '{"a":1}', '[null,7]'])('starts with a broken queue in storage: %s', async stored => {
  await AsyncStorage.setItem(STORAGE_KEY, stored);
  const { analytics, sent } = open();
  await pass(0);
  analytics.clickEvent({ category: 'good' });
  await pass(3000);
  expect(sent()).toHaveLength(1);
});

it('stamps screen, referral and store, and sends of a context what the event’s line lists', async () => {
  const { analytics, sent } = open();
  const secret: object = { link: 'tea', id: '7', token: 'secret' };
  analytics.setCurrentScreen({ screen: ['saved-carts', 'id'], context: secret });
  analytics.preNavigateToStore({ storeId: '7', ...secret }, 'RaviRurev');
  analytics.impressionEvent({ category: ['card', 'position', 'id'], context: { position: 2, ...secret } });
  analytics.clickEvent({ category: 'card', context: '', storeId: '8' });
  await pass(3000);
  expect(sent()).toMatchObject([
    {
      action: 'screen-view',
      screen: 'saved-carts',
      referral: '-',
      storeId: '-',
      category: '-',
      context: '{"id":"7"}',
    },
    { screen: 'RaviRurev', referral: 'saved-carts', storeId: '7', context: '{"link":"tea"}' },
    { action: 'click', category: 'card', label: '', context: '', storeId: '8' },
    { action: 'impression', screen: 'RaviRurev', context: '{"position":2,"id":"7"}', eventId: 4 },
  ]);
  expect(JSON.stringify(sent())).not.toContain('secret');
});
