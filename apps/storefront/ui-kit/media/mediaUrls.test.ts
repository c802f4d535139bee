import { PixelRatio } from 'react-native';
import { getTileUrl } from './getTileUrl';
import {
  checkVideoExtension,
  formatImageId,
  getMediaAssets,
  isMediaIdADataOrTempFile,
  mediaAssetsCount,
} from './mediaIds';
import {
  getImageKitImageUrl,
  getImageKitVideoBaseUrl,
  getImageKitVideoUrl,
  IK_PROPS,
  parseImageKitUrl,
} from './mediaServices';
import { getCloudinaryTransformation, getImageKitTransformation } from './transformations';

const cloudName = IK_PROPS.IMAGEKIT_CLOUDNAME;
const HOST = `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/${cloudName}`;

describe('transformations', () => {
  const cases: [string, Parameters<typeof getCloudinaryTransformation>[0], string, string][] = [
    [
      'write every part in order',
      {
        preview: true,
        bitrate: '300k',
        dpr: 2.625,
        format: 'png',
        quality: 80,
        qualityAuto: true,
        round: 8,
        crop: 'thumb',
        height: 20,
        width: 10,
        color: 'rgb(255, 0, 16)',
      },
      'co_rgb:ff0010,e_colorize:100,w_10,h_20,c_thumb,r_8,q_80,f_png,dpr_2.625,br_300k,e_preview',
      'co_rgb:ff0010,e_colorize:100,w_10,h_20,c_thumb,r_8,q_80,f_png,dpr_2.625,br_300k,e_preview',
    ],
    [
      'leave out what says nothing',
      [{ width: 0, height: '100%', crop: '' }, { qualityAuto: 'good' }],
      'q_auto:good',
      'f_auto/fl_lossy,q_auto:good,f_auto',
    ],
    [
      'scale a share of opacity',
      { color: 'rgba(0,0,0,0.5)' },
      'co_rgb:00000080,e_colorize:100',
      'co_rgb:00000080,e_colorize:100,f_auto',
    ],
  ];

  it.each(cases)('%s', (_, steps, cdn, host) => {
    expect(getCloudinaryTransformation(steps)).toBe(cdn);
    expect(getImageKitTransformation(steps)).toBe(host);
  });

  it('refuse a colour that is none', () => {
    expect(() => getImageKitTransformation({ color: 'rgb(300,0,0)' })).toThrow('Not a colour');
  });
});

describe('addresses', () => {
  it('name folder, still picture or a ready base', () => {
    expect(getImageKitImageUrl({ id: 'a', cloudName, folderName: 'f' })).toBe(`${HOST}/image/upload/f/a`);
    expect(getImageKitImageUrl({ id: 'a', cloudUrl: 'https://b.example' })).toBe('https://b.example/a');
    expect(
      getImageKitVideoUrl({ id: 'VIDEO/a', cloudName, transformations: {}, shouldFetchThumbnail: true }),
    ).toBe(`${HOST}/video/upload/f_auto/VIDEO/a.mp4/ik-thumbnail.jpg`);
    expect(getImageKitVideoBaseUrl({ cloudName, type: 'private' })).toBe(`${HOST}/video/private`);
  });

  it('tell their account and folder', () => {
    expect(parseImageKitUrl(`see ${HOST}/image/upload/shops/a.png`)).toEqual({ cloudName, folder: 'shops' });
    expect(parseImageKitUrl('https://elsewhere.example')).toEqual({
      cloudName: undefined,
      folder: undefined,
    });
  });
});

describe('getTileUrl', () => {
  const cases: [string, string, string][] = [
    [
      'drops the height of a video',
      'VIDEO/abc',
      `${HOST}/video/upload/w_300,c_fit,fl_lossy,q_auto:eco,f_webp/VIDEO/abc.mp4`,
    ],
    [
      'knows old ids',
      'doriv/a',
      `${HOST}/image/upload/w_300,h_300,c_fit,fl_lossy,q_auto:eco,f_webp/static-assets/a`,
    ],
    [
      'leaves an address with an old folder name alone',
      'https://a.example/doriv/b',
      'https://a.example/doriv/b',
    ],
    ['leaves a file alone', 'file:///app-assets/b.jpg', 'file:///app-assets/b.jpg'],
  ];

  it.each(cases)('%s', (_, id, url) => {
    jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
    expect(getTileUrl(id, { width: 100, height: 100, qualityAuto: true })).toBe(url);
  });
});

describe('media ids', () => {
  it.each([
    ['v12/doriv/consumer_hp_masthead', 'v12/static-assets/consumer_hp_masthead'],
    ['doriv/doriv25/a', 'doriv25/a'],
    ['app-assets/a', 'static-assets/a'],
    ['', ''],
  ])('%s is %s today', (old, id) => expect(formatImageId(old)).toBe(id));

  it('tell what they stand for', () => {
    expect(['a', 'a.MOV', 'a.mp4'].map(checkVideoExtension)).toEqual(['a.mp4', 'a.MOV', 'a.mp4']);
    expect(
      ['/tmp/a.jpg', '/x/tmp/a', 'data:image/png;base64,', 'IMAGE/a', ''].map(isMediaIdADataOrTempFile),
    ).toEqual([true, true, true, false, false]);
    expect(getMediaAssets({ mediaIds: ['a', 'b'], imageIds: ['b', 'c'] })).toEqual(['a', 'b', 'c']);
    expect(getMediaAssets(null)).toEqual([]);
    expect(mediaAssetsCount([{ url: 'IMAGE/a' }, { url: 'VIDEO/b' }, {}])).toEqual({ image: 1, video: 1 });
  });
});
