import '@fervola/testing/host';
import { host } from '@fervola/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { type StoryMediaItem, StorySlider } from './StorySlider';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));

const STORIES: StoryMediaItem[] = ['a', 'b', 'c'].map(name => ({
  type: 'IMAGE',
  url: `${name}.jpg`,
  link: `link ${name}`,
}));

const shown = () => screen.getByTestId('image_with_loader').props.source.uri.split('/').at(-1);
const press = (zone: string) => fireEvent.press(screen.getByRole('button', { name: zone }));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const logged = () =>
  host.logImpression.mock.calls.map(([screenName, ...rest]) => [screenName, ...rest.slice(0, 4)]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  host.logImpression.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('moves on after five seconds and by taps, around the end, and stays on a step back from the first', async () => {
  await render(<StorySlider data={STORIES} />);
  await wait(4900);
  expect(shown()).toBe('a.jpg');
  await press('Previous');
  await wait(4900);
  expect(shown()).toBe('a.jpg');
  await wait(200);
  expect(shown()).toBe('b.jpg');
  await press('Next');
  expect(shown()).toBe('c.jpg');
  await press('Next');
  expect(shown()).toBe('a.jpg');
});

it('gives a story its whole time again after a pause', async () => {
  await render(<StorySlider data={STORIES} />);
  await wait(3000);
  await screen.rerender(<StorySlider data={STORIES} isPause />);
  await wait(20_000);
  expect(shown()).toBe('a.jpg');
  await screen.rerender(<StorySlider data={STORIES} />);
  await wait(4900);
  expect(shown()).toBe('a.jpg');
  await wait(200);
  expect(shown()).toBe('b.jpg');
});

it('opens the story in the middle without moving', async () => {
  const open = jest.fn();
  await render(<StorySlider data={STORIES} enableCenterTap onCenterPress={open} />);
  await press('Next');
  await press('Open');
  expect(open).toHaveBeenCalledWith('link b', 1);
  expect(shown()).toBe('b.jpg');
});

it('survives a list that becomes shorter, then empty', async () => {
  await render(<StorySlider data={STORIES} />);
  await press('Next');
  await press('Next');
  await screen.rerender(<StorySlider data={STORIES.slice(0, 2)} />);
  expect(shown()).toBe('a.jpg');
  await screen.rerender(<StorySlider data={[]} />);
  await press('Next');
  await wait(6000);
  expect(screen.getByTestId('shimmer', { includeHiddenElements: true })).toBeOnTheScreen();
});

it('logs the restaurant’s stories by tap only', async () => {
  await render(<StorySlider data={STORIES} sourceScreen="Detail" id="42" />);
  await wait(5100);
  await press('Next');
  await press('Next');
  expect(logged()).toEqual([
    ['FV-Detail', 'story-component', 'story-tap', 1, '42'],
    ['FV-Detail', 'story-component', 'story-tap', 2, '42'],
  ]);
});

it('logs each story of the home screen with its restaurant', async () => {
  const restaurants = [{ info: { id: '7' } }, { info: { id: '8' } }];
  await render(<StorySlider data={STORIES} sourceScreen="Home" mastHeadRestaurantData={restaurants} />);
  await wait(5100);
  await press('Next');
  await wait(5100);
  expect(logged()).toEqual([
    ['FV-Home', 'masthead', 'masthead-item-view', 1, '-'],
    ['FV-Home', 'masthead', 'masthead-tap', 2, '7'],
    ['FV-Home', 'masthead', 'masthead-item-view', 3, '8'],
  ]);
});

it('downloads the neighbours ahead, one at a time and each once, whatever fails', async () => {
  const answers: ((isLoaded: boolean) => void)[] = [];
  const prefetch = jest
    .spyOn(Image, 'prefetch')
    .mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  const asked = () => prefetch.mock.calls.map(([url]) => url.split('/').at(-1));

  await render(<StorySlider data={STORIES} />);
  expect(asked()).toEqual(['a.jpg']);
  await act(async () => answers[0]?.(false));
  expect(asked()).toEqual(['a.jpg', 'b.jpg']);
  await act(async () => answers[1]?.(true));
  await press('Next');
  await act(async () => answers[2]?.(true));
  expect(asked()).toEqual(['a.jpg', 'b.jpg', 'c.jpg']);
});
