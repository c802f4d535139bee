import { RemoteBackground, type RemoteBackgroundProps } from './RemoteBackground';
import { useIKImageUrl } from './usePictureUrl';

/** A picture of the media host behind its children, among which transformation markers may be. */
export function CdnImageBackground({ id, resourceType, ...rest }: RemoteBackgroundProps) {
  const { width, height, children } = rest;
  return <RemoteBackground url={useIKImageUrl({ id, width, height, resourceType, children })} {...rest} />;
}
