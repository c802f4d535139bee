import type { VideoPlayerProps } from '@platform/VideoPlayer';
import { NavigationContext } from '@react-navigation/native';
import { pressBack } from '@storefront/design/testing/pressBack';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { View as MockView, PixelRatio } from 'react-native';
import { IK_PROPS } from './mediaServices';
import { StoreMedia } from './StoreMedia';

const HOST = `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/${IK_PROPS.IMAGEKIT_CLOUDNAME}`;

jest.mock('@platform/VideoPlayer', () => ({
  VideoPlayer: ({ ref: _ref, ...props }: VideoPlayerProps) => <MockView {...props} />,
}));
// Tests lay nothing out, so they report themselves what is in view.
let mockReport: (isInView: boolean) => void;
jest.mock('../viewport/InView', () => ({
  InView: ({ onChange, ...rest }: ComponentProps<typeof MockView> & { onChange: typeof mockReport }) => {
    mockReport = onChange;
    return <MockView {...rest} />;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const inline = () => screen.queryAllByTestId('video-preview', { includeHiddenElements: true })[0]?.props;
const still = () => screen.queryByTestId('video-preview-thumbnail')?.props.source.uri;
const press = () => fireEvent.press(screen.getByTestId('video-preview-control'));

describe('an image tile', () => {
  it.each([
    ['IMAGE/a', `${HOST}/image/upload/w_300,h_150,c_fit,fl_lossy,q_auto:eco,f_webp/IMAGE/a`],
    [
      undefined,
      `${HOST}/image/upload/w_300,h_150,c_fit,fl_lossy,q_auto:eco,f_webp/static-assets/catalog_item_placeholder`,
    ],
    ['/data/tmp/photo.jpg', '/data/tmp/photo.jpg'],
    ['https://a.example/app-assets/b.png', 'https://a.example/app-assets/b.png'],
  ])('draws %s', async (mediaId, uri) => {
    await renderWithTheme(<StoreMedia mediaId={mediaId} style={{ width: 100, height: 50 }} testID="tile" />);
    expect(screen.getByTestId('tile').props.source.uri).toBe(uri);
  });

  it('takes a press where it is given one', async () => {
    const onPress = jest.fn();
    await renderWithTheme(<StoreMedia mediaId="IMAGE/a" accessibilityLabel="Lamp" onPress={onPress} />);
    await fireEvent.press(screen.getByRole('button', { name: 'Lamp' }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('keeps its spinner for a moment after the last event', async () => {
    const onLoadEnd = jest.fn();
    await renderWithTheme(<StoreMedia mediaId="IMAGE/a" testID="tile" onLoadEnd={onLoadEnd} />);
    const spinners = () => screen.container.queryAll(({ type }) => type === 'ActivityIndicator');
    await fireEvent(screen.getByTestId('tile'), 'loadStart');
    await fireEvent(screen.getByTestId('tile'), 'loadEnd');
    await wait(499);
    expect(spinners()).toHaveLength(1);
    await wait(1);
    expect(spinners()).toHaveLength(0);
    expect(onLoadEnd).toHaveBeenCalledTimes(1);
  });

  it('shows the copy that a smaller tile has drawn until its own is there', async () => {
    const drawn = () =>
      screen.container.queryAll(({ type }) => type === 'Image').map(({ props }) => size(props));
    const size = ({ source }: { source?: { uri: string } }) => /w_\d+/.exec(source?.uri ?? '')?.[0];
    const tile = (width: number) => (
      <StoreMedia key={width} mediaId="IMAGE/lamp" style={{ width }} testID="tile" />
    );
    await renderWithTheme(tile(100));
    await fireEvent(screen.getByTestId('tile'), 'load');

    await screen.rerender(tile(300));
    await fireEvent(screen.getByTestId('tile'), 'loadEnd');
    await wait(500);
    expect(drawn()).toEqual(['w_300', 'w_900']);
    await fireEvent(screen.getByTestId('tile'), 'load');
    await fireEvent(screen.getByTestId('tile'), 'loadEnd');
    await wait(500);
    expect(drawn()).toEqual(['w_900']);
  });
});

describe('a video tile', () => {
  it('asks for a small clip and its still picture', async () => {
    await renderWithTheme(<StoreMedia mediaId="VIDEO/a" style={{ width: 101 }} />);
    expect(inline()).toMatchObject({
      uri: `${HOST}/video/upload/w_101,q_80,f_auto/VIDEO/a.mp4`,
      poster: `${HOST}/video/upload/w_101,c_fit,q_80,f_auto/VIDEO/a.mp4/ik-thumbnail.jpg`,
      paused: true,
      muted: true,
    });
  });

  it('shows the still alone where it must not play, and passes the press on', async () => {
    const onPress = jest.fn();
    await renderWithTheme(
      <StoreMedia mediaId="https://a.example/video/b" disableVideoPlay onPress={onPress} />,
    );
    await press();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(inline()).toBeUndefined();
    expect(still()).toBe('https://a.example/video/b/ik-thumbnail.jpg');
  });

  it('plays over the screen on a press, the tile below in silence, until closed or back', async () => {
    await renderWithTheme(<StoreMedia mediaId="VIDEO/a" />);
    const large = () => screen.container.queryAll(({ props }) => props.controls)[0];
    for (const close of [() => fireEvent.press(screen.getByLabelText('Close')), pressBack]) {
      await press();
      expect(large()?.props).toMatchObject({ paused: false });
      expect(inline()).toMatchObject({ paused: false, muted: true });
      await close();
      expect(large()).toBeUndefined();
      expect(inline()).toMatchObject({ paused: true, muted: true });
    }
  });

  it('silences the one that played before', async () => {
    const tile = <StoreMedia mediaId="VIDEO/a" disableFullScreenPlay />;
    await renderWithTheme(
      <>
        {tile}
        {tile}
      </>,
    );
    const [first, second] = screen.getAllByTestId('video-preview-control');
    const playing = () => screen.getAllByTestId('video-preview').map(({ props }) => !props.paused);
    await fireEvent.press(first as never);
    expect(playing()).toEqual([true, false]);
    await fireEvent.press(second as never);
    expect(playing()).toEqual([false, true]);
  });

  it('starts by itself in sight, stops out of sight and starts again', async () => {
    const slide = (isInViewport: boolean) => (
      <StoreMedia mediaId="VIDEO/a" autoPlayVideo disableFullScreenPlay isInViewport={isInViewport} />
    );
    await renderWithTheme(slide(true));
    await wait(1000);
    expect(inline()?.paused).toBe(false);
    await screen.rerender(slide(false));
    expect(inline()).toBeUndefined();
    await screen.rerender(slide(true));
    expect(inline()?.paused).toBe(true);
    await wait(1000);
    expect(inline()?.paused).toBe(false);
    await act(async () => mockReport(false));
    expect(inline()?.paused).toBe(true);
    await act(async () => mockReport(true));
    await wait(1000);
    expect(inline()?.paused).toBe(false);
  });

  it('finds out by itself whether it is in sight, when asked to', async () => {
    await renderWithTheme(<StoreMedia mediaId="VIDEO/a" checkViewportVisibility disableFullScreenPlay />);
    expect(inline()).toBeUndefined();
    await act(async () => mockReport(true));
    await press();
    expect(inline()?.paused).toBe(false);
    await act(async () => mockReport(false));
    expect(still()).toBeDefined();
    await act(async () => mockReport(true));
    expect(inline()?.paused).toBe(true);
  });

  it('stops when its screen loses the focus', async () => {
    let blur = () => {};
    const navigation = {
      addListener: (_: string, listener: () => void) => {
        blur = listener;
        return () => {};
      },
    };
    await renderWithTheme(
      <NavigationContext value={navigation as never}>
        <StoreMedia mediaId="VIDEO/a" disableFullScreenPlay />
      </NavigationContext>,
    );
    await press();
    expect(inline()?.paused).toBe(false);
    await act(async () => blur());
    expect(inline()).toMatchObject({ paused: true, muted: true });
  });
});
