import { parseUrl } from '@fervola/shell/deeplinks';

export const getDealCategoryFromDeepLink = (link: string) => parseUrl(link).queryParams.dealCategory ?? '';

/** What follows `prefix` in the link's path; empty when the link lacks it. */
export function getOrderIDFromDeepLink(link: string | null | undefined, prefix: string) {
  const [path = ''] = link?.split('?') ?? [];
  return path.split(prefix)[1] ?? '';
}
