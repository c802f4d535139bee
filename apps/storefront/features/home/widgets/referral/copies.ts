import { DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';

export const COPIES = {
  TITLE: `Get your ${DORIV_SITE_DOMAIN} today `,
  SUBTITLE: '& take your business online',
};
