import { STORE_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import type { ComponentProps } from 'react';

type Props = Pick<ComponentProps<typeof CdnImage>, 'style'> & {
  store: { backgroundImage?: string; enabled?: boolean };
  width: number;
  height: number;
};

/** The picture of a store; one that has closed shows none of its own. */
export const StorePicture = ({ store: { backgroundImage, enabled }, style, ...size }: Props) => (
  <CdnImage
    id={enabled === false ? undefined : getMediaUrl(backgroundImage, size, true)}
    fallbackId={STORE_BACKGROUND_FALLBACK}
    {...size}
    style={style}
  />
);
