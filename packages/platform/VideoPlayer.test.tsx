import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { OuterScreenContext } from './useIsInFront';
import { VideoPlayer } from './VideoPlayer';

jest.mock('expo', () => ({ useEventListener: () => {} }));
const mockPlayer = { play: jest.fn(), pause: jest.fn() };
jest.mock('expo-video', () => ({
  useVideoPlayer: () => mockPlayer,
  VideoView: 'VideoView',
}));

it('keeps the poster until the first frame of this very video', async () => {
  const has = (drawn: string) => screen.container.queryAll(({ type }) => type === drawn);
  const { rerender } = await render(<VideoPlayer uri="a.mp4" poster="a.jpg" />);
  expect(has('Image')).toHaveLength(1);
  for (const view of has('VideoView')) await fireEvent(view, 'firstFrameRender');
  expect(has('Image')).toHaveLength(0);

  await rerender(<VideoPlayer uri="b.mp4" poster="b.jpg" />);
  expect(has('Image')).toHaveLength(1);
});

it.each([
  { name: 'plays on', props: {}, times: 1 },
  { name: 'stays paused', props: { paused: true }, times: 0 },
  { name: 'waits for its buttons', props: { controls: true }, times: 0 },
])('$name after another activity was in front', async ({ props, times }) => {
  const follow = jest.spyOn(AppState, 'addEventListener').mockClear();
  await render(<VideoPlayer uri="a.mp4" {...props} />);
  mockPlayer.play.mockClear();
  await act(async () => {
    for (const [, tell] of follow.mock.calls) tell('active');
  });
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});

it('stays still below another screen, whoever plays with sound there', async () => {
  const covered = { isInFront: () => false, follow: () => () => {} };
  const video = (props: object) => (
    <OuterScreenContext value={covered}>
      <VideoPlayer uri="a.mp4" {...props} />
    </OuterScreenContext>
  );
  const { rerender } = await render(video({ paused: true }));
  await rerender(video({ paused: false }));
  await rerender(video({ paused: false, muted: true }));
  const lastOf = ({ mock }: jest.Mock) => mock.invocationCallOrder.at(-1) ?? 0;
  expect(lastOf(mockPlayer.pause)).toBeGreaterThan(lastOf(mockPlayer.play));
});
