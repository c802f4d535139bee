import { useIsShown } from '@platform/useIsShown';
import { webPage } from '@platform/webPage';
import { Logger } from '@storefront/shell/Logger';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { downloadAssetApi } from '@storefront/ui-kit/media-upload/signedUrls';
import { useCallback } from 'react';
import type { DigitalAssetInfo } from './widgetOrderTexts';

const COULD_NOT_BE_HAD = 'Could not generate url for download';

/**
 * Returns a function that opens a digital purchase: a link directly, a stored file by a URL signed for this
 * shopper.
 */
export function useDownloadFile() {
  const openLink = useLinking();
  const [showToast] = useToast();
  const isShown = useIsShown();

  return useCallback(
    async (asset?: DigitalAssetInfo) => {
      if (!asset?.value) return;
      if (asset.type === 'LINK') return openLink(asset.value);
      try {
        const { url } = await downloadAssetApi({ mediaId: asset.value, source: 'PRIVATE_ASSET' });
        if (!url) return;
        if (webPage && /^https?:/i.test(url)) webPage.download(url);
        else await openLink(url);
      } catch (error) {
        Logger.recordError(error);
        if (isShown()) showToast(COULD_NOT_BE_HAD);
      }
    },
    [openLink, showToast, isShown],
  );
}
