import { STORE_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import type { ComponentProps } from 'react';

type Props = Pick<ComponentProps<typeof CdnImage>, 'style'> & {
  store: { backgroundImage?: string; enabled?: boolean };
  width: number;
  height: number;
};

/** A store's picture; a placeholder if the store has closed. */
export const StorePicture = ({ store: { backgroundImage, enabled }, style, ...size }: Props) => (
  <CdnImage
    id={enabled === false ? undefined : getMediaUrl(backgroundImage, size, true)}
    fallbackId={STORE_BACKGROUND_FALLBACK}
    {...size}
    style={style}
  />
);
