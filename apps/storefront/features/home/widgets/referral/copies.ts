import { DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';

export const COPIES = {
  // Where a line is too short, the address stays whole and in company.
  TITLE: `Get your ${DORIV_SITE_DOMAIN.replaceAll('-', '\u2011')}\u00A0today `,
  SUBTITLE: '& take your business online',
};
