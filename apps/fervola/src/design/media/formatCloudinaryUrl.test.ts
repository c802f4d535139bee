import { AppGlobals } from '@fervola/shell/AppGlobals';
import { PixelRatio } from 'react-native';
import { formatCloudinaryUrl } from './formatCloudinaryUrl';

const BASE = 'https://media.example';
const IMAGE = 'v100/demo/cover.jpg';
const FRESH = 'c_fill,fl_lossy,f_webp,q_auto:eco';

beforeEach(() => {
  AppGlobals.mediaConfig.mediaBaseUrl = BASE;
  AppGlobals.mediaConfig.videoFormat = '';
  AppGlobals.isFervolaLiteMode = false;
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2.75);
});

const images = [
  { name: 'a path', url: IMAGE, width: 120, path: `${FRESH},w_250/${IMAGE}` },
  { name: 'a path without a width', url: IMAGE, path: `${FRESH}/${IMAGE}` },
  { name: 'a width beyond the buckets', url: IMAGE, width: 800, path: `${FRESH},w_2000/${IMAGE}` },
  {
    name: 'a URL of another host with an old transformation',
    url: `https://old.example/brenzo/image/upload/w_100/${IMAGE}`,
    width: 120,
    path: `${FRESH},w_250/w_100/${IMAGE}`,
  },
  {
    name: 'an http URL without the folder',
    url: `http://old.example/brenzo/${IMAGE}`,
    width: 120,
    path: `${FRESH},w_250/${IMAGE}`,
  },
  {
    name: 'a URL that was formatted before',
    url: `${BASE}/brenzo/image/upload/${FRESH},w_250/${IMAGE}`,
    width: 120,
    path: `f_webp,q_auto:eco,w_250/${FRESH},w_250/${IMAGE}`,
  },
];

it.each(images)('asks the media host for $name', ({ url, width, path }) => {
  expect(formatCloudinaryUrl(url, width)).toBe(`${BASE}/brenzo/image/upload/${path}`);
});

it.each([BASE, 'http://localhost:4010/media'])('leaves what lies elsewhere alone, with the base %s', base => {
  AppGlobals.mediaConfig.mediaBaseUrl = base;
  for (const url of ['https://other.example/a.jpg', 'http://other.example/a.jpg', '']) {
    expect(formatCloudinaryUrl(url, 120)).toBe(url);
    expect(formatCloudinaryUrl(url, 120, 0, false, true)).toBe(url);
  }
});

it('asks for less in lite mode, for a video’s own format, and for the file as it is', () => {
  expect(formatCloudinaryUrl('a.mp4', 360, 0, true)).toBe(
    `${BASE}/brenzo/video/upload/c_fill,fl_lossy,q_auto:eco,w_1000/a.mp4`,
  );
  AppGlobals.mediaConfig.videoFormat = 'f_mp4';
  AppGlobals.isFervolaLiteMode = true;
  expect(formatCloudinaryUrl('a.mp4', 0, 0, true)).toBe(
    `${BASE}/brenzo/video/upload/c_fill,fl_lossy,f_mp4,q_20/a.mp4`,
  );
  expect(formatCloudinaryUrl(IMAGE, 120, 0, false, true)).toBe(`${BASE}/brenzo/image/upload/${IMAGE}`);
});
