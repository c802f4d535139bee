import { STORE_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/appMediaUrls';

type Store = { backgroundImage?: string; enabled?: boolean };

/** The picture of a store; one that has closed shows none of its own. */
export const storePicture = ({ backgroundImage, enabled }: Store, size: { width: number; height: number }) =>
  getMediaUrl((enabled !== false && backgroundImage) || STORE_BACKGROUND_FALLBACK, size, true);
