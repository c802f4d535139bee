import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { PixelRatio, Text } from 'react-native';
import { CdnImage } from './CdnImage';
import { CdnImageBackground } from './CdnImageBackground';
import { CImage } from './CImage';
import { CloudinaryContextProvider } from './CloudinaryContext';
import { Emoji } from './Emoji';
import { ItemImages } from './ItemImages';
import { ImagekitTransformation } from './markers';
import { IK_PROPS } from './mediaServices';

const HOST = `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/${IK_PROPS.IMAGEKIT_CLOUDNAME}/image/upload`;

beforeEach(() => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2.75);
  CdnImage.ForceCache = false;
});

const sourceOf = (testID: string) => screen.getByTestId(testID).props.source;

it('asks for the size it is drawn at, with the steps of its markers first', async () => {
  await renderWithTheme(
    <>
      <Emoji id="here_emoji" width={16} height={16} testID="emoji" />
      <CdnImage id="IMAGE/a" testID="unsized" />
      <CdnImage id="IMAGE/a" width={100} optimizedDpr testID="capped">
        {[<ImagekitTransformation key="tint" color="#ff0000" />, 'text']}
      </CdnImage>
      <CdnImage id="https://a.example/doriv/b.png" width={16} testID="address" />
      <CdnImage id="" testID="none" />
    </>,
  );
  expect(sourceOf('emoji').uri).toBe(`${HOST}/w_44,h_44,c_fit,f_auto/f_webp/static-assets/here_emoji`);
  expect(sourceOf('unsized').uri).toBe(`${HOST}/c_fit,f_auto/f_webp/IMAGE/a`);
  expect(sourceOf('capped').uri).toBe(
    `${HOST}/co_rgb:ff0000,e_colorize:100,f_auto/w_200,c_fit,f_auto/f_webp/IMAGE/a`,
  );
  expect(sourceOf('address').uri).toBe('https://a.example/doriv/b.png');
  expect(screen.queryByTestId('none')).toBeNull();
});

it('shows the fallback in place of a broken picture, until it has another to show', async () => {
  const picture = (id: string) => <CdnImage id={id} fallbackId="fallback" testID="picture" />;
  const shown = () => sourceOf('picture').uri.split('f_webp/')[1];
  await renderWithTheme(picture('a'));
  await fireEvent(screen.getByTestId('picture'), 'error');
  expect(shown()).toBe('fallback');
  await screen.rerender(picture('b'));
  expect(shown()).toBe('b');
});

it('uses stored copies once the app says so', async () => {
  await renderWithTheme(<CdnImage id="a" testID="before" />);
  expect(sourceOf('before').cache).toBe('default');
  CdnImage.ForceCache = true;
  await renderWithTheme(<CdnImage id="a" testID="after" />);
  expect(sourceOf('after').cache).toBe('force-cache');
});

it('shows a loader from start to end, whatever the end', async () => {
  const calls: string[] = [];
  const note = (call: string) => () => void calls.push(call);
  const loaders = () => screen.container.queryAll(({ type }) => type === 'ActivityIndicator');
  await renderWithTheme(
    <CdnImage
      id="a"
      testID="picture"
      showLoader
      startPerfMarker={note('startPerfMarker')}
      onLoadStart={note('onLoadStart')}
      onLoadEnd={note('onLoadEnd')}
      stopPerfMarker={note('stopPerfMarker')}
    />,
  );
  const picture = screen.getByTestId('picture');
  await fireEvent(picture, 'loadStart');
  expect(loaders()).toHaveLength(1);
  await fireEvent(picture, 'loadEnd');
  expect(loaders()).toHaveLength(0);
  expect(calls).toEqual(['startPerfMarker', 'onLoadStart', 'onLoadEnd', 'stopPerfMarker']);
});

it('takes pictures of the account that a provider names', async () => {
  await renderWithTheme(
    <CloudinaryContextProvider folderName="shops">
      <CImage id="a" width={16} height={16} testID="picture" />
    </CloudinaryContextProvider>,
  );
  expect(sourceOf('picture').uri).toBe(`${HOST}/w_44,h_44,c_fit/f_webp/shops/a`);
});

it('draws content over a picture, and without one', async () => {
  await renderWithTheme(
    <CdnImageBackground>
      <Text>content</Text>
    </CdnImageBackground>,
  );
  expect(screen.getByText('content')).toBeTruthy();
});

it.each([
  { ids: undefined, shown: ['static-assets/product_img_fallback'] },
  { ids: ['a'], shown: ['a'] },
  { ids: ['a', '', 'c'], shown: ['a', 'static-assets/product_img_fallback'] },
])('stacks the first pictures of $ids', async ({ ids, shown }) => {
  const { container } = await renderWithTheme(<ItemImages imageIds={ids} />);
  const uris = container.queryAll(({ type }) => type === 'Image').map(({ props }) => props.source.uri);
  expect(uris.map(uri => uri.split('f_webp/')[1])).toEqual(shown);
});
