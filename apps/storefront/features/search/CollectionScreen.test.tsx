import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen } from '@testing-library/react-native';

const header = (theme: object) => ({
  id: 'h',
  type: 'HEADER_WIDGET',
  label: 'Makers',
  title: 'Made by hand',
  theme,
});
const lune = { id: 'l', type: 'STORE_WIDGET', data: { id: '42', slug: 'lune', name: 'Lune', enabled: true } };
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('collection'), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: 2000, width: 360 },
      layoutMeasurement: { height: 600, width: 360 },
    },
  });

it.each([
  {
    kind: 'a video, which has its own way back',
    theme: { backgroundType: 'VIDEO', backgroundLink: 'VIDEO/v' },
  },
  { kind: 'a picture', theme: { backgroundType: 'IMAGE', backgroundLink: 'IMAGE/i' } },
  { kind: 'a video that is missing', theme: { backgroundType: 'VIDEO' } },
])('takes over from $kind once that has scrolled away', async ({ theme }) => {
  serveConsumer({ 'GET /home/collection/7': { widgets: [header(theme), lune] } });
  await renderScreen('Collection', { id: '7', type: 'STORE' });
  expect(await screen.findByText('Lune')).toBeTruthy();
  expect(screen.queryAllByLabelText(/Back|Close/)).toHaveLength(1);
  expect(screen.getAllByText('Made by hand')).toHaveLength(1);

  await scrollTo(92);
  expect(screen.getAllByText('Made by hand')).toHaveLength(2);
  await scrollTo(20);
  expect(screen.getAllByText('Made by hand')).toHaveLength(1);
});

it('has a way back from a collection that can’t be had', async () => {
  const { asked } = serveConsumer({
    'GET /home/collection/a%2Fb': refusal(500),
    'GET /home': { widgets: [] },
  });
  await renderScreen('Collection', { id: 'a/b', type: 'STORE' });
  expect(await screen.findByText('Retry')).toBeTruthy();
  expect(asked).toContain('GET /home/collection/a%2Fb');
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByText('Nothing here yet')).toBeTruthy();
});
