import type { GuestDetails } from '@storefront/features/cart/data/LocalCart';
import { Logger } from '@storefront/shell/Logger';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

const GUEST_ADDRESS = 'guest_address';

/** The tab's session storage, which a browser may deny. */
function sessionStore() {
  try {
    return isPlatform('web') ? (globalThis.sessionStorage as Storage | undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** Keeps the guest's details while the browser's tab is open. */
export function keepGuestAddress(details: GuestDetails) {
  sessionStore()?.setItem(GUEST_ADDRESS, JSON.stringify(details));
}

export function readGuestAddress(): GuestDetails | null {
  try {
    const stored = sessionStore()?.getItem(GUEST_ADDRESS);
    return stored ? (JSON.parse(stored) as GuestDetails) : null;
  } catch (error) {
    Logger.recordError(error);
    return null;
  }
}
