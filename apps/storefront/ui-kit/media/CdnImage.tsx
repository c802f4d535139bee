import { useState } from 'react';
import { IKImage, type IKImageProps } from './IKImage';

type Props = IKImageProps & {
  /** Replaces a missing id, and a picture that fails to load. */
  fallbackId?: string;
  /** Without effect. */
  isImageKitEnabled?: boolean;
};

/** The storefront's standard picture: loads a media id at the size at which it is drawn. */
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

/** Uses cached copies of any age; the app switches this on at the start. */
CdnImage.ForceCache = false;
