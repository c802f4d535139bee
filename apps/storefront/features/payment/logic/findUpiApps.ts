import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { Logger } from '@storefront/shell/Logger';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { Linking } from 'react-native';
import { MASTER_UPI_APPS_LIST } from './MASTER_UPI_APPS_LIST';
import { CUSTOM_UPI_HANDLER, UPI_APPS, UPI_APPS_PRIORITY, type UpiAppEntry, type UpiAppKey } from './upiApps';

const PAYMENT_APPS = new Set(MASTER_UPI_APPS_LIST.map(({ packageName }) => packageName.toLowerCase()));

export const getAllUpiAppsInstalledOnDevice = () =>
  BrenzoRNModule.getInstance().getAllUpiIntentAppsInstalledOnDevice();

/** Keeps the known payment apps, as the phone also lists others that take UPI links. */
export const filterUPIApps = (entries: readonly UpiAppEntry[]) =>
  entries.filter(({ packageName }) => packageName && PAYMENT_APPS.has(packageName.toLowerCase()));

/** The best-known apps first, the entry for a typed UPI id last. */
export function sortUpiAppsByPriority(entries: readonly UpiAppEntry[]): UpiAppEntry[] {
  if (!entries.length) return [];
  const sorted = [...entries];
  let next = 0;
  for (const key of UPI_APPS_PRIORITY) {
    const at = sorted.findIndex(({ label }, place) => {
      const name = label.replace(/[_\s]/g, '').toLowerCase();
      return place >= next && name !== '' && key.includes(name);
    });
    if (at < 0) continue;
    if (at > next) {
      const [found] = sorted.splice(at, 1) as [UpiAppEntry];
      const [displaced] = sorted.splice(next, 1, found) as [UpiAppEntry];
      sorted.push(displaced);
    }
    next += 1;
  }
  return [...sorted, CUSTOM_UPI_HANDLER];
}

/** Never opened: it only tests which apps can open such a link. */
const PROBE = `upi/pay?${new URLSearchParams({
  pa: 'probe@upi',
  pn: 'Doriv',
  tr: '680393042',
  am: '5.00',
  cu: 'INR',
  mode: '00',
  purpose: '00',
  mc: '5814',
  tn: '680393042',
})}`;

const canOpen = (link: string) => Linking.canOpenURL(link).catch(() => false);

/** Finds apps by their links, where the host doesn't list them. */
export async function getAvailableUpiApps(): Promise<Record<UpiAppKey, boolean>> {
  const found = {
    GOOGLE_PAY: false,
    PHONEPE: false,
    PAYTM: false,
    BHIM_UPI: false,
    AMAZON_PAY: false,
    CUSTOM_UPI: false,
  };
  found.PHONEPE = await canOpen(`phonepe://${PROBE}`);
  found.PAYTM =
    (await canOpen(`paytm://${PROBE}`)) || (await canOpen(`paytmmp://${PROBE.replace(/^upi\//, '')}`));
  found.GOOGLE_PAY = await canOpen(`tez://${PROBE}`);
  found.CUSTOM_UPI = true;
  return found;
}

/** The UPI apps on this phone, always with the entry for a typed UPI id. */
export async function findUpiApps(): Promise<UpiAppEntry[]> {
  if (isPlatform('android')) {
    try {
      const apps = sortUpiAppsByPriority(filterUPIApps(await getAllUpiAppsInstalledOnDevice()));
      return apps.length ? apps : [CUSTOM_UPI_HANDLER];
    } catch (failure) {
      Logger.recordError(failure);
    }
  }
  const available = Object.entries(await getAvailableUpiApps()) as [UpiAppKey, boolean][];
  return available.flatMap(([key, isThere]) => {
    const {
      name,
      intentLogoUrl: icon,
      label = name,
    }: { name: string; intentLogoUrl: string; label?: string } = UPI_APPS[key];
    return isThere ? [{ label, icon, packageName: name }] : [];
  });
}

/** "google pay" → "Google Pay"; "bhim upi" → "Bhim UPI". */
export const getFormattedTitle = (text: string) =>
  text
    .split(' ')
    .map(word => (/^upi$/i.test(word) ? 'UPI' : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ');
