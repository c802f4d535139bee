import { DORIV_DOMAIN_REGEX } from '@storefront/shell/constants/addresses';

/** Anyone can write a link with a `redirectPath`, so only paths of this site are followed. */
function redirectOf({ origin, searchParams }: URL): string | null {
  const path = searchParams.get('redirectPath');
  if (!path?.startsWith('/') || !URL.canParse(path, origin)) return null;
  const target = new URL(path, origin);
  return target.origin === origin ? target.pathname + target.search + target.hash : null;
}

/** The address that a store's web page loads once somebody has logged in or out. */
export function reloadTarget(address: string, isMobileWeb: boolean, storeSlug?: string): string {
  const page = new URL(address);
  const isLoginPage = isMobileWeb && /\/auth/i.test(page.pathname);
  const path = redirectOf(page) ?? (isLoginPage ? '/' : null);
  if (!path) return address;
  // On a domain of its own, the host name identifies the store.
  if (!storeSlug || DORIV_DOMAIN_REGEX.test(page.hostname)) return path;

  const target = new URL(path, page.origin);
  const query = `storeSlug=${encodeURIComponent(storeSlug)}`;
  return `${target.pathname}${target.search ? `${target.search}&` : '?'}${query}${target.hash}`;
}
