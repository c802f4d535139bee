import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { PhotosCarousel } from './PhotosCarousel';

const draw = (imageList: string[]) => {
  const onImageScroll = jest.fn();
  const onItemPress = jest.fn();
  const photos = (
    <PhotosCarousel
      imageList={imageList}
      size={300}
      onImageScroll={onImageScroll}
      onItemPress={onItemPress}
      productType="DIGITAL"
    />
  );
  return { onImageScroll, onItemPress, drawn: renderWithTheme(photos) };
};
const list = () => screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0] as never;
const settleAt = (x: number) =>
  fireEvent(list(), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x, y: 0 } } });

it('tells of a swipe only when another photo is there', async () => {
  const { drawn, onImageScroll } = draw(['a', 'b', 'c']);
  await drawn;
  await settleAt(20);
  expect(onImageScroll).not.toHaveBeenCalled();
  await settleAt(590);
  await settleAt(600);
  expect(onImageScroll).toHaveBeenCalledTimes(1);
});

it('leaves the press on a video to the video', async () => {
  const { drawn, onItemPress } = draw(['IMAGE/a', 'VIDEO/b']);
  await drawn;
  await fireEvent.press(screen.getByLabelText('Photo 1 of 2'));
  expect(onItemPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Photo 2 of 2')).toBeNull();
});

it('shows the placeholder of its kind for a product without photos', async () => {
  await draw([]).drawn;
  const [picture] = screen.container.queryAll(({ type }) => type === 'Image');
  expect(picture?.props.source).toMatchObject({ uri: expect.stringContaining('digital-fallback') });
});
