import { fireEvent, render, screen } from '@testing-library/react-native';
import { VideoPlayer } from './VideoPlayer';

jest.mock('expo', () => ({ useEventListener: () => {} }));
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play() {}, pause() {} }),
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
