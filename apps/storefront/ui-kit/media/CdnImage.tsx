import { IKImage, type IKImageProps } from './IKImage';

/**
 * The storefront's picture: a media id drawn at the size it is asked for.
 * `isImageKitEnabled` is an old prop without effect.
 */
export const CdnImage = ({ isImageKitEnabled, ...props }: IKImageProps & { isImageKitEnabled?: boolean }) => (
  <IKImage {...props} forceCache={CdnImage.ForceCache} />
);

/** Uses stored copies whatever their age; the app turns it on as it starts. */
CdnImage.ForceCache = false;
