import { BUILD_DEFAULTS } from '@storefront/shell/AppConfig';
import { addThumbnailSuffix, checkVideoExtension } from './mediaIds';
import {
  getCloudinaryTransformation,
  getImageKitTransformation,
  type Transformations,
} from './transformations';

/** Caches the last result, and returns it when the argument is the same. */
function rememberLast<Argument, Result>(compute: (argument: Argument) => Result) {
  let last: { argument: Argument; result: Result } | undefined;
  return (argument: Argument): Result => {
    if (!last || last.argument !== argument) last = { argument, result: compute(argument) };
    return last.result;
  };
}

/** The address of the image CDN. */
export const CLOUDINARY_BASE_URL =
  process.env.EXPO_PUBLIC_CLOUDINARY_BASE_URL ?? 'https://images.doriv.example';

const { IMAGEKIT_MEDIA_BASE_URL, IMAGEKIT_CLOUDNAME } = BUILD_DEFAULTS;

/** The address of the media host, and our account there. */
export const IK_PROPS = { IMAGEKIT_MEDIA_BASE_URL, IMAGEKIT_CLOUDNAME };

type Place = { baseUrl?: string; cloudName?: string; type?: string };

const baseUrlOf = (defaultUrl: string, kind: 'image' | 'video') =>
  rememberLast(
    ({ baseUrl, cloudName, type }: Place) =>
      `${baseUrl || defaultUrl}/${cloudName}/${kind}/${type || 'upload'}`,
  );

export const getCloudinaryImageBaseUrl = baseUrlOf(CLOUDINARY_BASE_URL, 'image');
export const getCloudinaryVideoBaseUrl = baseUrlOf(CLOUDINARY_BASE_URL, 'video');
export const getImageKitImageBaseUrl = baseUrlOf(IMAGEKIT_MEDIA_BASE_URL, 'image');
export const getImageKitVideoBaseUrl = baseUrlOf(IMAGEKIT_MEDIA_BASE_URL, 'video');

export type MediaRequest = {
  id: string;
  cloudName?: string;
  /** The service's address, if it isn't the default one. */
  cloudBaseUrl?: string;
  cloudResourceType?: string;
  /** Replaces the address, the account, the kind and the type. */
  cloudUrl?: string;
  folderName?: string;
  transformations?: Transformations;
};

const urlOf =
  (getBaseUrl: (place: Place) => string, getTransformation: (steps: Transformations) => string) =>
  ({
    id,
    cloudName,
    cloudBaseUrl: baseUrl,
    cloudResourceType: type,
    cloudUrl = getBaseUrl({ baseUrl, cloudName, type }),
    folderName,
    transformations,
  }: MediaRequest) =>
    [cloudUrl, transformations && getTransformation(transformations), folderName, id]
      .filter(Boolean)
      .join('/');

export const getCloudinaryImageUrl = urlOf(getCloudinaryImageBaseUrl, getCloudinaryTransformation);
export const getCloudinaryVideoUrl = urlOf(getCloudinaryVideoBaseUrl, getCloudinaryTransformation);
export const getImageKitImageUrl = urlOf(getImageKitImageBaseUrl, getImageKitTransformation);

const getVideoFileUrl = urlOf(getImageKitVideoBaseUrl, getImageKitTransformation);

/** The address of a video on the media host, or of its still picture. */
export function getImageKitVideoUrl({
  shouldFetchThumbnail,
  id,
  ...request
}: MediaRequest & { shouldFetchThumbnail?: boolean }) {
  const file = checkVideoExtension(id);
  return getVideoFileUrl({ ...request, id: shouldFetchThumbnail ? addThumbnailSuffix(file) : file });
}

export const isCloudinaryUrl = rememberLast((url: string) => url.includes(CLOUDINARY_BASE_URL));
export const isImageKitUrl = rememberLast((url: string) => url.includes(IMAGEKIT_MEDIA_BASE_URL));

const NAME = '([A-Za-z0-9-]+)';

/** Returns a function that reads the account and the first folder from an image's address. */
function parserFor(baseUrl: string) {
  const address = baseUrl.replace(/[^\w/]/g, '\\$&');
  const pattern = new RegExp(`${address}/${NAME}/image/upload(?:/${NAME})?`);
  return rememberLast((url: string) => {
    const [, cloudName, folder] = pattern.exec(url) ?? [];
    return { cloudName, folder };
  });
}

export const parseCloudinaryUrl = parserFor(CLOUDINARY_BASE_URL);
export const parseImageKitUrl = parserFor(IMAGEKIT_MEDIA_BASE_URL);
