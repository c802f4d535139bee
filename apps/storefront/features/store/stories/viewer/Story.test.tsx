import { passTime } from '@storefront/design/testing/passTime';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Story, type StoryProps } from './Story';

// The native driver's stand-in ends every animation at once.
jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

// Without pictures, so that the stories needn't wait for any.
const group = (id: string, count: number) => ({
  user_id: id,
  user_name: id,
  user_image: 'https://media.example/cover',
  stories: Array.from({ length: count }, (_, at) => ({ story_id: `${id}${at}`, story_image: '' })),
});

/** The calls to the tracker, in order. */
let told: string[];
const tell = (name: string) => (value?: unknown) =>
  void told.push(value === undefined ? name : `${name} ${value}`);
const analytics = {
  setHighlightIndex: tell('group'),
  setStoryIndex: tell('story'),
  sendHighlightClick: tell('open'),
  sendCloseClickEvent: tell('close'),
  sendProgressBarClick: () => {},
  sendProgressBarImpression: () => {},
  sendHighlightImpression: () => {},
  sendStoryLoaderImpression: () => {},
};
const onClose = jest.fn();

const viewer = (props?: Partial<StoryProps>) => (
  <Story
    data={[group('New', 2), group('Old', 3)]}
    duration={8}
    analytics={analytics}
    onClose={onClose}
    renderStoryEndCover={() => <Text>The end</Text>}
    {...props}
  />
);
const show = (props?: Partial<StoryProps>) => render(viewer(props));

/** Advances the time in steps, as each story begins when the last one has ended. */
async function play(seconds: number) {
  for (let second = 0; second < seconds; second += 0.5) await passTime(500);
}
/** Presses the button on the first page that has one. */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name })[0] as never);
const isOpen = () => screen.queryAllByRole('button', { name: 'Next story' }).length > 0;

beforeEach(() => {
  told = [];
  onClose.mockClear();
});

it('plays one story after another, group after group, and tells of those in view only', async () => {
  await show();
  await press('New');
  await play(3 + 8 + 8 + 1);
  expect(told).toEqual(['group 0', 'open', 'story 0', 'story 1', 'group 1', 'story 0']);
  await play(3 + 3 * 8 + 1);
  expect(told.slice(-2)).toEqual(['story 1', 'story 2']);
  expect(screen.getByText('The end')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
});

it('stands still while it is paused, and then has all its time again', async () => {
  const { rerender } = await show();
  await press('New');
  await play(3 + 6);
  await rerender(viewer({ pauseAnimation: true }));
  await play(60);
  await rerender(viewer());
  await play(7);
  expect(told.at(-1)).toBe('story 0');
  await play(2);
  expect(told.at(-1)).toBe('story 1');
});

it('closes past either end', async () => {
  await show();
  await press('Old');
  for (let taps = 0; taps < 3; taps += 1) await press('Next story');
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledWith(expect.objectContaining({ user_id: 'Old' }));

  await press('New');
  told = [];
  await press('Previous story');
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(told).toEqual([]);
});

it('opens on a chosen story, and later ones at their start', async () => {
  await show({ selectedHighlightIndex: 1, selectedStoryIndex: 2 });
  expect(told).toEqual(['group 1', 'story 2']);
  await press('Next story');
  expect(isOpen()).toBe(false);

  told = [];
  await press('Old');
  expect(told).toEqual(['group 1', 'open', 'story 0']);
});
