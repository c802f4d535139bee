import { Picture } from '@platform/Picture';
import type { ComponentType } from 'react';
import type { ImageProps } from 'react-native';
import { RemoteImage, type RemoteImageProps } from './RemoteImage';
import { useCloudinaryUrl } from './usePictureUrl';

/** A picture from the image CDN, in the account of the nearest `CloudinaryContextProvider`. */
export function CImage({ id, resourceType, format, children, ...rest }: RemoteImageProps) {
  const { width, height } = rest;
  const url = useCloudinaryUrl({ id, width, height, format, resourceType, children });
  return <RemoteImage Component={CImage.Component} url={url} forceCache={CImage.ForceCache} {...rest} />;
}

CImage.Component = Picture as ComponentType<ImageProps>;
CImage.ForceCache = false;
