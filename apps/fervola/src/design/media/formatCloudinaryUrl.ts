import { AppGlobals } from '@fervola/shell/AppGlobals';
import { getMediaBaseUrl } from '@fervola/shell/getMediaBaseUrl';
import { getImageWidthForImagesUsingBucket, getPixelRatio } from './mediaWidth';

export const IMAGE_FORMAT_WEBP = 'f_webp';

const CROP_AND_COMPRESSION = 'c_fill,fl_lossy';

/** Moves a URL of any host onto the media host, when its path looks like one of the media host's. */
function normaliseToMediaBase(url: string, folder: string) {
  const mediaRoot = getMediaBaseUrl();
  const host = url.split('/')[2];
  const scheme = url.includes('http://') ? 'http://' : 'https://';
  const prefix = url.startsWith(mediaRoot) || !host ? mediaRoot : `${scheme}${host}/brenzo/`;
  return url.replace(prefix, () => (url.includes(folder) ? mediaRoot : `${mediaRoot}${folder}/`));
}

/**
 * The media host's URL of a picture or video, cropped and compressed for the width at which it is shown.
 * Takes a path on that host or a whole URL; a URL of another kind is returned unchanged.
 */
export function formatCloudinaryUrl(
  url?: string | null,
  width?: number,
  _height?: number,
  isVideo = false,
  keepAsIs = false,
): string {
  if (!url) return '';
  const folder = isVideo ? 'video/upload' : 'image/upload';
  const base = `${getMediaBaseUrl()}${folder}/`;
  const path = normaliseToMediaBase(url, folder).split(base).at(-1) ?? '';
  if (/^https?:\/\//.test(path)) return url;
  if (keepAsIs) return base + path;

  const { imageFormat, videoFormat } = AppGlobals.mediaConfig;
  const format = isVideo ? videoFormat : imageFormat;
  const segment = [
    !path.includes(CROP_AND_COMPRESSION) && CROP_AND_COMPRESSION,
    format.trim() && format,
    AppGlobals.isFervolaLiteMode ? 'q_20' : 'q_auto:eco',
    width && `w_${Math.floor(getPixelRatio() * getImageWidthForImagesUsingBucket(width))}`,
  ];
  const formatted = `${base}${segment.filter(Boolean).join(',')}/${path}`;
  return formatted.split('https').length > 2 ? url : formatted;
}
