import { Picture } from '@platform/Picture';
import type { ComponentType } from 'react';
import type { ImageProps } from 'react-native';
import { RemoteImage, type RemoteImageProps } from './RemoteImage';
import { useIKImageUrl } from './usePictureUrl';

export type IKImageProps = RemoteImageProps & {
  /** Limits the resolution to two pixels per point, except on iPhones. */
  optimizedDpr?: boolean;
};

type Props = IKImageProps & { forceCache?: boolean };

/** A picture of the media host. */
export function IKImage({
  id,
  resourceType,
  format,
  optimizedDpr,
  children,
  forceCache = IKImage.ForceCache,
  ...rest
}: Props) {
  const { width, height } = rest;
  const url = useIKImageUrl({ id, width, height, format, resourceType, optimizedDpr, children });

  // The view sets the size, as Android otherwise keeps the full picture in memory.
  return (
    <RemoteImage
      Component={IKImage.Component}
      url={url}
      forceCache={forceCache}
      resizeMethod="resize"
      {...rest}
    />
  );
}

/** The component that draws the picture. */
IKImage.Component = Picture as ComponentType<ImageProps>;
IKImage.ForceCache = false;
