import { WHATSAPP_SHARE_URL } from '@storefront/shell/constants/addresses';
import { Logger } from '@storefront/shell/Logger';
import { useShareCheckForInApp } from '@storefront/ui-kit/feedback/useShareCheckForInApp';
import { Linking } from 'react-native';
import { useStoreInfo } from './data/StoreContext';
import type { StoreRecord } from './data/StoreDetail';
import { linkTo, type Shared } from './logic/storeLinks';

type Store = Pick<StoreRecord, 'slug' | 'name' | 'storeVersion'>;

type Options = Shared & {
  /** The text before the link. */
  description?: string;
  /** "whatsapp" skips the choice of apps. */
  social?: string;
};

async function shareByWhatsApp(message: string) {
  const url = `${WHATSAPP_SHARE_URL}/?text=${encodeURIComponent(message)}`;
  if (await Linking.canOpenURL(url)) await Linking.openURL(url);
}

/** Shares the link to a store, by default the one in view, or to something in it. Never fails. */
export function useShare(store?: Store) {
  const inView = useStoreInfo(!store);
  const shareBySheet = useShareCheckForInApp();
  const { slug, name } = store ?? inView ?? {};
  const storeVersion = store?.storeVersion ?? inView?.storeVersion;

  return async ({ description, social, ...shared }: Options = {}) => {
    try {
      if (!slug) throw new Error('A store without a slug has no link');
      const link = linkTo(shared, slug, storeVersion);
      const message = description ? `${description} ${link}` : link;
      if (social === 'whatsapp') await shareByWhatsApp(message);
      else await shareBySheet({ title: name, message }, { dialogTitle: name }, message);
    } catch (error) {
      Logger.recordError(error);
    }
  };
}
