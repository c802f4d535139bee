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

/** The gateway's link uses a scheme to which the app doesn't answer, so it is replaced. */
const fromGateway = (link: string) => {
  const at = link.indexOf('paytm://upi/');
  return at < 0 ? link : `paytmmp://${link.slice(at + 'paytm://upi/'.length)}`;
};

/** Waits a moment, so that the screen that awaits the payment appears first. */
export const getUpiLinkOpener = (isMobileWeb: boolean) => async (link?: string) => {
  if (!link) throw new Error('The gateway gave no link for this app');
  await wait(isMobileWeb ? 10 : 100);
  if (isMobileWeb) webPage?.load(link);
  else await Linking.openURL(link);
};

export const openUPIIntent = (link: string, packageName: string) =>
  BrenzoRNModule.getInstance().launchIntent(link, packageName);

/** Opens the selected UPI app with a started payment. */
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
