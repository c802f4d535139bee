import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, screen, userEvent } from '@testing-library/react-native';

const FEED = 'GET /home';
const user = userEvent.setup();

const store = (name: string, data: object = {}) => ({
  id: name,
  type: 'STORE_WIDGET',
  data: { id: name, slug: name, name, ...data },
});

const feed = (...widgets: unknown[]) => ({ widgets });

it('leaves the place of a broken widget empty, and draws the others', async () => {
  const broken = store('Broken', { categories: 'none' });
  serveConsumer({ [FEED]: feed(null, broken, { id: 'new', type: 'NEWER_THAN_THIS_APP' }, store('Kiln')) });
  await renderScreen('DorivHome');
  expect(await screen.findByText('Kiln')).toBeTruthy();
  expect(screen.queryByText('Broken')).toBeNull();
});

it('asks again when the shopper says so: after a failure, and for an empty feed', async () => {
  const { answers } = serveConsumer({ [FEED]: new Error('no network') });
  await renderScreen('DorivHome');
  const retry = await screen.findByText('Retry');
  answers[FEED] = feed();
  await user.press(retry);
  expect(await screen.findByText('Nothing here yet')).toBeTruthy();

  answers[FEED] = feed(store('Kiln'));
  await user.press(screen.getByText('Retry'));
  expect(await screen.findByText('Kiln')).toBeTruthy();
});

it('shows the placeholder while a pulled feed is fetched, and the old feed with a word when that fails', async () => {
  const { answers } = serveConsumer({ [FEED]: feed(store('Kiln')) });
  await renderScreen('DorivHome');
  await screen.findByText('Kiln');

  let fail: (error: Error) => void = () => {};
  answers[FEED] = new Promise(resolve => {
    fail = resolve;
  });
  const list = screen.getByTestId('home-feed');
  await act(() => list.props.refreshControl.props.onRefresh());
  expect(screen.queryByText('Kiln')).toBeNull();
  await act(async () => fail(new Error('no network')));
  expect(await screen.findByText('Kiln')).toBeTruthy();
  expect(screen.getByText(/^Something/)).toBeTruthy();
});

it('opens the stories from their picture, and closes them at their end', async () => {
  serveConsumer({ [FEED]: feed({ id: 'introduction', type: 'INTRODUCTION_WIDGET' }) });
  await renderScreen('DorivHome');
  await user.press(await screen.findByRole('button', { name: 'What is Doriv?' }));
  await user.press(await screen.findByText('Next'));
  await user.press(screen.getByText('Next'));
  await user.press(screen.getByText('Start exploring'));
  expect(screen.queryByText('Start exploring')).toBeNull();
});
