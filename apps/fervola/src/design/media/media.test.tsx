import '@fervola/testing/host';
import { host } from '@fervola/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import images from '../icons';
import { ImageWithLoader } from './ImageWithLoader';
import { VideoCard } from './VideoCard';

const URL = 'https://media.example/a.jpg';
const shimmer = () => screen.queryByTestId('shimmer', { includeHiddenElements: true });
const image = () => screen.getByTestId('image_with_loader');

describe('ImageWithLoader', () => {
  beforeEach(() => jest.clearAllMocks());

  it('takes the picture’s shape, and times the load', async () => {
    await render(<ImageWithLoader imageUrl={URL} width={100} showLoader />);
    await fireEvent(image(), 'loadStart');
    expect(shimmer()).toBeOnTheScreen();

    await fireEvent(image(), 'load', { nativeEvent: { source: { width: 400, height: 300 } } });
    await fireEvent(image(), 'loadEnd');
    expect(image()).toHaveStyle({ width: 100, height: 75 });
    expect(shimmer()).toBeNull();
    expect(host.startPerfMonitor.mock.calls).toEqual(host.stopPerfMonitor.mock.calls);
    expect(host.stopPerfMonitor.mock.calls[0]?.[0]).toBe(`loadevent_imageload_${URL}`);
  });

  it('shows the placeholder for a picture that fails, and reports it', async () => {
    await render(<ImageWithLoader imageUrl={URL} width={100} height={50} />);
    await fireEvent(image(), 'error');
    await fireEvent(image(), 'loadEnd');
    expect(screen.container.queryAll(({ props }) => props.source === images.placeholder)).toHaveLength(1);
    expect(host.logAPIErrorPerfMonitor).toHaveBeenCalledWith('', 'loadEvent_imageLoadFailed', URL);
    expect(host.stopPerfMonitor).toHaveBeenCalledTimes(1);
  });

  it('leaves a failure to a caller that takes it', async () => {
    const onError = jest.fn();
    await render(<ImageWithLoader imageUrl={URL} onError={onError} />);
    await fireEvent(image(), 'error');
    expect(onError).toHaveBeenCalledTimes(1);
    expect(screen.container.queryAll(({ props }) => props.source === images.placeholder)).toHaveLength(0);
  });
});

it('plays and pauses a video by its own sign', async () => {
  await render(<VideoCard uri="a.mp4" isPaused showPauseIcon />);
  expect(screen.getByTestId('pause_play_icon')).toHaveProp('source', images.play_icon);
  await fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  expect(screen.getByTestId('pause_play_icon')).toHaveProp('source', images.pause_icon);
});
