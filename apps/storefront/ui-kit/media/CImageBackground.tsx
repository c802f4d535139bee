import { RemoteBackground, type RemoteBackgroundProps } from './RemoteBackground';
import { useCloudinaryUrl } from './usePictureUrl';

/** Like `CdnImageBackground`, from the account of the nearest `CloudinaryContextProvider`. */
export function CImageBackground({ id, resourceType, ...rest }: RemoteBackgroundProps) {
  const { width, height, children } = rest;
  return <RemoteBackground url={useCloudinaryUrl({ id, width, height, resourceType, children })} {...rest} />;
}
