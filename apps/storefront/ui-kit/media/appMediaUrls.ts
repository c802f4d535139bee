import { AppConfig, BUILD_DEFAULTS } from '@storefront/shell/AppConfig';
import { PixelRatio } from 'react-native';
import { currentId, isUri, isUrlVideo } from './mediaIds';
import {
  CLOUDINARY_BASE_URL,
  getCloudinaryImageUrl,
  getCloudinaryVideoUrl,
  getImageKitImageBaseUrl,
  getImageKitImageUrl,
  getImageKitVideoUrl,
} from './mediaServices';
import {
  devicePixels,
  getIKImageFormatForPlatform,
  getImageFormatForPlatform,
  getImagePixelRatio,
} from './platformPictures';
import { IK_QUALITY_FORMAT, type Transformation } from './transformations';

const MAKER_ACCOUNT = 'brenzo';

/** The storefront's account on the image CDN. */
export const DorivCloudinary = {
  cloudName: BUILD_DEFAULTS.IMAGEKIT_CLOUDNAME,
  baseUrl: CLOUDINARY_BASE_URL,
  folderName: 'kivo-assets',
};
/** The account that is shared with the host app. */
export const BrenzoCloudinary = {
  cloudName: MAKER_ACCOUNT,
  baseUrl: CLOUDINARY_BASE_URL,
  folderName: undefined,
};
export const BRENZO_CLOUDINARY_RAW_BASE_URL = `${CLOUDINARY_BASE_URL}/${MAKER_ACCOUNT}/raw/upload`;
export const BRENZO_CLOUDINARY_IMAGE_BASE_URL = `${CLOUDINARY_BASE_URL}/${MAKER_ACCOUNT}/image/upload`;
export const BRENZO_CLOUDINARY_VIDEO_BASE_URL = `${CLOUDINARY_BASE_URL}/${MAKER_ACCOUNT}/video/upload`;

type ImageOptions = Pick<
  Transformation,
  'width' | 'height' | 'format' | 'crop' | 'qualityAuto' | 'quality' | 'color'
>;
type VideoOptions = Pick<Transformation, 'width' | 'height' | 'crop' | 'quality' | 'qualityAuto' | 'preview'>;

/** Returns at least 2. */
export const roundUpToPowerOfTwo = (size: number) => 2 ** Math.max(1, Math.ceil(Math.log2(size)));

/**
 * Rounds sizes, so that more requests find a cached copy. If both sides differ, they keep their proportion.
 */
function bucketSizes(width: number, height: number) {
  if (width && height && width !== height) return { width, height };
  return {
    width: width ? roundUpToPowerOfTwo(width) : undefined,
    height: height ? roundUpToPowerOfTwo(height) : undefined,
  };
}

/** The transformation of a picture, which both services understand. */
function imageStep(
  { crop = 'fit', qualityAuto = true, format, quality, color }: ImageOptions,
  size: ReturnType<typeof bucketSizes>,
  platformFormat: string,
): Transformation {
  const hasSize = Boolean(size.width || size.height);
  return {
    ...size,
    format: hasSize ? format || platformFormat : undefined,
    crop,
    qualityAuto,
    quality,
    color,
  };
}

export const isCloudinaryAvailable = () => AppConfig.MEDIA_BASE_URL.includes(CLOUDINARY_BASE_URL);

/** The address of a picture or video. Screens use the media host (`useImageKit`). */
export function getMediaUrl<Id extends string | null | undefined>(
  id: Id,
  options: ImageOptions & VideoOptions = {},
  useImageKit = false,
): Id | string {
  if (!id) return id;
  if (useImageKit) return (isUrlVideo(id) ? getHostVideoUrl : getImageKitMediaUrl)(id, options);
  if (isUri(id)) return id;

  const isOurs = id.startsWith('IMAGE/');
  const baseUrl = isOurs ? AppConfig.MEDIA_BASE_URL : BRENZO_CLOUDINARY_IMAGE_BASE_URL;
  if (!baseUrl.includes(CLOUDINARY_BASE_URL)) return `${baseUrl}/${id}`;

  const { cloudName, folderName } = isOurs ? DorivCloudinary : BrenzoCloudinary;
  const size = bucketSizes(devicePixels(options.width), devicePixels(options.height));
  return getCloudinaryImageUrl({
    id,
    cloudName,
    folderName,
    transformations: imageStep(options, size, getImageFormatForPlatform()),
  });
}

const mediaHost = () => ({
  cloudBaseUrl: AppConfig.IMAGEKIT_MEDIA_BASE_URL,
  cloudName: AppConfig.IMAGEKIT_CLOUDNAME,
});

export function getImageKitMediaUrl(id: string, options: ImageOptions = {}) {
  if (isUri(id)) return id;
  const { cloudBaseUrl: baseUrl, cloudName } = mediaHost();
  const base = getImageKitImageBaseUrl({ baseUrl, cloudName });
  if (!base.includes(BUILD_DEFAULTS.IMAGEKIT_MEDIA_BASE_URL)) return `${base}/${currentId(id)}`;

  const ratio = getImagePixelRatio(true);
  const size = bucketSizes(
    Math.floor(Number(options.width) * ratio),
    Math.floor(Number(options.height) * ratio),
  );
  return getImageKitImageUrl({
    ...mediaHost(),
    id: currentId(id),
    transformations: imageStep(options, size, getIKImageFormatForPlatform()),
  });
}

const withPreview = (preview: Transformation['preview'], step: Transformation) =>
  preview ? [{ preview }, step] : [step];

function getHostVideoUrl(
  id: string,
  { width, height, crop, quality, qualityAuto = IK_QUALITY_FORMAT.GOOD, preview }: VideoOptions = {},
) {
  if (isUri(id)) return id;
  const size = bucketSizes(Math.floor(Number(width)), Math.floor(Number(height)));
  return getImageKitVideoUrl({
    ...mediaHost(),
    id: currentId(id),
    transformations: withPreview(preview, { width: size.width, crop, quality, qualityAuto }),
  });
}

export function getVideoUrl(id: string, options: VideoOptions = {}, useImageKit = false) {
  if (useImageKit) return getHostVideoUrl(id, options);
  if (isUri(id)) return id;
  const { width, height, crop, quality, qualityAuto = IK_QUALITY_FORMAT.GOOD, preview } = options;
  return getCloudinaryVideoUrl({
    id,
    cloudName: MAKER_ACCOUNT,
    transformations: withPreview(preview, {
      width: Math.ceil(Number(width)),
      height: Math.ceil(Number(height)),
      crop,
      quality,
      qualityAuto,
      dpr: PixelRatio.get(),
    }),
  });
}

/** Changes once a day. In a picture's id, it makes the address change as often. */
export function getImgVersion() {
  const now = new Date();
  return `${now.getDate()}${now.getMonth()}`;
}
