import { BUILD_DEFAULTS } from '@storefront/shell/AppConfig';
import { PixelRatio } from 'react-native';
import { getImgVersion, getMediaUrl, getVideoUrl, roundUpToPowerOfTwo } from './appMediaUrls';
import { CLOUDINARY_BASE_URL } from './mediaServices';

const { IMAGEKIT_MEDIA_BASE_URL, IMAGEKIT_CLOUDNAME } = BUILD_DEFAULTS;
const HOST_IMAGE = `${IMAGEKIT_MEDIA_BASE_URL}/${IMAGEKIT_CLOUDNAME}/image/upload`;
const HOST_VIDEO = `${IMAGEKIT_MEDIA_BASE_URL}/${IMAGEKIT_CLOUDNAME}/video/upload`;
const OUR_IMAGE = `${CLOUDINARY_BASE_URL}/${IMAGEKIT_CLOUDNAME}/image/upload`;
const SHARED = `${CLOUDINARY_BASE_URL}/brenzo`;

const ratio = (value: number) => jest.spyOn(PixelRatio, 'get').mockReturnValue(value);

describe('getMediaUrl on the media host', () => {
  const cases: [string, string, object, number, string][] = [
    [
      'caps the ratio and rounds one size up',
      'IMAGE/p1',
      { width: 100 },
      3,
      `${HOST_IMAGE}/w_256,c_fit,fl_lossy,q_auto:eco,f_webp/IMAGE/p1`,
    ],
    [
      'takes a height alone',
      'IMAGE/p1',
      { height: 40 },
      2.625,
      `${HOST_IMAGE}/h_128,c_fit,fl_lossy,q_auto:eco,f_webp/IMAGE/p1`,
    ],
    [
      'leaves unlike sides as they are',
      'IMAGE/p1',
      { width: 100, height: 60 },
      3,
      `${HOST_IMAGE}/w_200,h_120,c_fit,fl_lossy,q_auto:eco,f_webp/IMAGE/p1`,
    ],
    [
      'takes a quality',
      'IMAGE/p1',
      { width: 100, height: 100, qualityAuto: 'good' },
      3,
      `${HOST_IMAGE}/w_256,h_256,c_fit,fl_lossy,q_auto:good,f_webp/IMAGE/p1`,
    ],
    [
      'knows old ids',
      'doriv/product_img_fallback',
      { width: 48, height: 48 },
      1.5,
      `${HOST_IMAGE}/w_128,h_128,c_fit,fl_lossy,q_auto:eco,f_webp/static-assets/product_img_fallback`,
    ],
    [
      'asks for no format without a size',
      'static-assets/social-metrics-logos/x',
      {},
      2,
      `${HOST_IMAGE}/c_fit,fl_lossy,q_auto:eco,f_auto/static-assets/social-metrics-logos/x`,
    ],
    [
      'ignores the height of a video',
      'VIDEO/x',
      { width: 150, height: '100%', qualityAuto: 'eco' },
      2,
      `${HOST_VIDEO}/w_256,fl_lossy,q_auto:eco,f_auto/VIDEO/x.mp4`,
    ],
    [
      'leaves an address with an old folder name alone',
      'https://a.example/doriv/b.png',
      { width: 10 },
      2,
      'https://a.example/doriv/b.png',
    ],
  ];

  it.each(cases)('%s', (_, id, options, pixelRatio, url) => {
    ratio(pixelRatio);
    expect(getMediaUrl(id, options, true)).toBe(url);
  });
});

describe('getMediaUrl on the image CDN', () => {
  const cases: [string, string, object, number, string][] = [
    [
      'finds our pictures',
      'IMAGE/p1',
      { width: 100 },
      3,
      `${OUR_IMAGE}/w_512,c_fit,q_auto,f_webp/kivo-assets/IMAGE/p1`,
    ],
    ['finds shared ones', 'banner', {}, 3, `${SHARED}/image/upload/c_fit,q_auto/banner`],
    [
      'tints',
      'banner',
      { width: 50, height: 50, quality: 80, color: '#ff0000' },
      2,
      `${SHARED}/image/upload/co_rgb:ff0000,e_colorize:100,w_128,h_128,c_fit,q_80,f_webp/banner`,
    ],
    ['returns no id as it is', '', {}, 2, ''],
  ];

  it.each(cases)('%s', (_, id, options, pixelRatio, url) => {
    ratio(pixelRatio);
    expect(getMediaUrl(id, options)).toBe(url);
  });
});

describe('getVideoUrl', () => {
  const cases: [string, string, object, boolean, string][] = [
    [
      'on the media host',
      'VIDEO/seller-you-love',
      { qualityAuto: 'eco' },
      true,
      `${HOST_VIDEO}/fl_lossy,q_auto:eco,f_auto/VIDEO/seller-you-love.mp4`,
    ],
    [
      'puts the preview first',
      'VIDEO/x',
      { preview: { duration: 5 } },
      true,
      `${HOST_VIDEO}/f_auto,e_preview:duration_5/fl_lossy,q_auto:good,f_auto/VIDEO/x.mp4`,
    ],
    [
      'on the image CDN',
      'VIDEO/x',
      { width: 100.2, height: 50, qualityAuto: 'eco' },
      false,
      `${SHARED}/video/upload/w_101,h_50,q_auto:eco,dpr_2.625/VIDEO/x`,
    ],
    ['leaves an address alone', 'https://a.example/video/b.mp4', {}, true, 'https://a.example/video/b.mp4'],
  ];

  it.each(cases)('%s', (_, id, options, useImageKit, url) => {
    ratio(2.625);
    expect(getVideoUrl(id, options, useImageKit)).toBe(url);
  });
});

it('rounds sizes up to powers of two', () => {
  expect([1, 2, 3, 100, 128, 129, 256, 257].map(roundUpToPowerOfTwo)).toEqual([
    2, 2, 4, 128, 128, 256, 256, 512,
  ]);
});

it('names the day for daily pictures', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31) });
  expect(getImgVersion()).toBe('3111');
  jest.useRealTimers();
});
