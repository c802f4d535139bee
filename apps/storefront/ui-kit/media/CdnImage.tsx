import { useState } from 'react';
import { IKImage, type IKImageProps } from './IKImage';

type Props = IKImageProps & {
  /** Stands in for a missing id, and for a picture that can't be had. */
  fallbackId?: string;
  /** An old prop without effect. */
  isImageKitEnabled?: boolean;
};

/** The storefront's picture: a media id drawn at the size it is asked for. */
export function CdnImage({ id, fallbackId, isImageKitEnabled, onError, ...rest }: Props) {
  const [brokenId, setBrokenId] = useState<typeof id>();
  const isBroken = !id || id === brokenId;
  return (
    <IKImage
      {...rest}
      id={(isBroken && fallbackId) || id}
      forceCache={CdnImage.ForceCache}
      onError={event => {
        setBrokenId(id);
        onError?.(event);
      }}
    />
  );
}

/** Uses stored copies whatever their age; the app turns it on as it starts. */
CdnImage.ForceCache = false;
