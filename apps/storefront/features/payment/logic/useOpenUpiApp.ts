import { webPage } from '@platform/webPage';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Linking } from 'react-native';
import { APP_NOT_INSTALLED } from '../copies';
import type { UpiLinks } from '../data/cashfreeOrderPayApi';
import { wait } from './pollTransaction';
import type { MakePaymentResult } from './useMakePayment';

const LINKS = new Map<string, keyof UpiLinks>([
  ['BHIM', 'bhim'],
  ['GPAY', 'gpay'],
  ['PAYTM', 'paytm'],
  ['PHONEPE', 'phonepe'],
]);

/** The gateway names a host in the app's scheme; the app itself answers to another scheme. */
const fromGateway = (link: string) => {
  const at = link.indexOf('paytm://upi/');
  return at < 0 ? link : `paytmmp://${link.slice(at + 'paytm://upi/'.length)}`;
};

/** Leaves the screen that waits for the payment a moment to appear first. */
export const getUpiLinkOpener = (isMobileWeb: boolean) => async (link?: string) => {
  if (!link) throw new Error('The gateway gave no link for this app');
  await wait(isMobileWeb ? 10 : 100);
  if (isMobileWeb) webPage?.load(link);
  else await Linking.openURL(link);
};

export const openUPIIntent = (link: string, packageName: string) =>
  BrenzoRNModule.getInstance().launchIntent(link, packageName);

/** Hands a started payment to the UPI app that the shopper chose. */
export function useOpenUpiApp() {
  const [showToast] = useToast();
  const openLink = getUpiLinkOpener(useIsMobileWeb());

  return async ({ upiApps }: MakePaymentResult, upiMode: string, packageName?: string) => {
    if (!upiApps || !Object.keys(upiApps).length) return;
    const app = LINKS.get(upiMode);
    try {
      if (app) await openLink(upiApps[app] && fromGateway(upiApps[app]));
      else if (upiMode === 'OTHERS' && upiApps.default && packageName) {
        Logger.info('--- open payment intent ----', await openUPIIntent(upiApps.default, packageName));
      }
    } catch (failure) {
      Logger.recordError(failure);
      showToast(`${upiMode} ${APP_NOT_INSTALLED}`);
    }
  };
}
