import type { ReactNode } from 'react';
import { CTransformation, ImagekitTransformation } from './markers';
import { isUri } from './mediaIds';
import { getCloudinaryImageUrl, getImageKitImageUrl, type MediaRequest } from './mediaServices';
import {
  devicePixels,
  getIKImageFormatForPlatform,
  getImageFormatForPlatform,
  getImagePixelRatio,
} from './platformPictures';
import {
  getCloudinaryTransformationsFromChildren,
  getImageKitTransformationsFromChildren,
} from './transformations';

type ImageRequest = Omit<MediaRequest, 'transformations' | 'cloudUrl'> & {
  width?: number;
  height?: number;
  format?: string;
  /** Marker elements among the children add transformations before the others. */
  children?: ReactNode;
};

/** The address of a picture on the image CDN, in the size in which it is drawn. */
export function getImageUrl({ width, height, format, children, ...request }: ImageRequest) {
  if (isUri(request.id)) return request.id;
  return getCloudinaryImageUrl({
    ...request,
    transformations: [
      ...getCloudinaryTransformationsFromChildren(CTransformation, children),
      { width: devicePixels(width), height: devicePixels(height), crop: 'fit' },
      { format: format || getImageFormatForPlatform() },
    ],
  });
}

/** The address of a picture on the media host, in the size in which it is drawn. */
export function getIKImageUrl({
  width,
  height,
  format,
  children,
  optimizedDpr,
  ...request
}: ImageRequest & { optimizedDpr?: boolean }) {
  if (isUri(request.id)) return request.id;
  const pixels = (size?: number) => Math.floor(Number(size) * getImagePixelRatio(optimizedDpr));
  return getImageKitImageUrl({
    ...request,
    transformations: [
      ...getImageKitTransformationsFromChildren(ImagekitTransformation, children),
      { width: pixels(width), height: pixels(height), crop: 'fit' },
      { format: format || getIKImageFormatForPlatform() },
    ],
  });
}
