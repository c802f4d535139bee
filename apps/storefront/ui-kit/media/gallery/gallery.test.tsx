import 'react-native-gesture-handler/jestSetup';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ImageGallery, ImageGalleryList } from '.';

const PICTURES = ['a', 'b', 'c', 'd', 'e', 'f'];
const thumbnails = () => screen.queryAllByLabelText(/^Photo \d of \d$/).length;
const arrows = () =>
  screen.queryAllByLabelText(/ photo$/).map(({ props }) => String(props.accessibilityLabel).split(' ')[0]);

describe('a list of pictures', () => {
  it('hides what is too much until asked, also what arrives later', async () => {
    await renderWithTheme(<ImageGalleryList images={PICTURES.slice(0, 4)} />);
    expect(thumbnails()).toBe(4);
    expect(screen.queryByText('more')).toBeNull();

    await screen.rerender(<ImageGalleryList images={PICTURES} />);
    expect(thumbnails()).toBe(4);
    expect(screen.getByText('+ 2')).toBeTruthy();

    await fireEvent.press(screen.getByText('more'));
    await screen.rerender(<ImageGalleryList images={[...PICTURES, 'g']} />);
    expect(thumbnails()).toBe(7);
    expect(screen.queryByText('more')).toBeNull();
  });

  it('opens at the pressed picture, moves on by arrows and swipes, and closes', async () => {
    const onClosed = jest.fn();
    await renderWithTheme(
      <ImageGalleryList images={PICTURES.slice(0, 3)} onImagePreviewModalClosed={onClosed} />,
    );
    await fireEvent.press(screen.getByLabelText('Photo 2 of 3'));
    expect(arrows()).toEqual(['Previous', 'Next']);
    await fireEvent.press(screen.getByLabelText('Next photo'));
    expect(arrows()).toEqual(['Previous']);

    const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
    await fireEvent(list as never, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 3, y: 0 } } });
    expect(arrows()).toEqual(['Next']);

    await fireEvent.press(screen.getByLabelText('Close'));
    expect(arrows()).toEqual([]);
    expect(onClosed).toHaveBeenCalledTimes(1);
  });
});

it('shows one picture large, once its proportions are known, and asks for them once', async () => {
  const getSize = jest.spyOn(Image, 'getSize').mockImplementation((_, found) => {
    found?.(400, 200);
    return undefined as never;
  });
  const insets = { top: 0, left: 0, right: 0, bottom: 0 };
  const gallery = (
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 360, height: 700 }, insets }}>
      <ImageGallery visible images={['https://a.example/1.png', 'https://a.example/2.png']} />
    </SafeAreaProvider>
  );
  for (let times = 0; times < 2; times++) {
    const { unmount } = await renderWithTheme(gallery);
    const place = screen.container
      .queryAll(({ props }) => props.collapsable === false && props.onLayout)
      .at(-1);
    await act(async () => place?.props.onLayout({ nativeEvent: { layout: { width: 360, height: 600 } } }));
    const pictures = screen.container.queryAll(({ type }) => type === 'Image');
    expect(pictures.map(({ props }) => props.source.uri)).toEqual(['https://a.example/1.png']);
    expect(pictures[0]?.props.style).toMatchObject({ width: 360, height: 180 });
    await unmount();
  }
  expect(getSize).toHaveBeenCalledTimes(1);
});
