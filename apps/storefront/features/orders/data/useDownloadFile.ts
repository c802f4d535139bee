import { Logger } from '@storefront/shell/Logger';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { downloadAssetApi } from '@storefront/ui-kit/media-upload/signedUrls';
import { useCallback } from 'react';
import type { DigitalAssetInfo } from './widgetOrderTexts';

/** A function that opens a digital purchase: a link as it is, a stored file by an address signed for this shopper. */
export function useDownloadFile() {
  const openLink = useLinking();

  return useCallback(
    async (asset?: DigitalAssetInfo) => {
      if (!asset?.value) return;
      if (asset.type === 'LINK') return openLink(asset.value);
      try {
        const { url } = await downloadAssetApi({ mediaId: asset.value, source: 'PRIVATE_ASSET' });
        if (url) await openLink(url);
      } catch (error) {
        Logger.recordError(error);
      }
    },
    [openLink],
  );
}
