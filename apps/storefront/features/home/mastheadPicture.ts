import { HOMEPAGE_MASTHEAD } from '@storefront/shell/constants/mediaIds';

/** The picture at the top of the home, which doesn't depend on the feed. */
export const mastheadPicture = (windowWidth: number) => ({
  id: HOMEPAGE_MASTHEAD,
  width: windowWidth,
  height: 0.9 * windowWidth,
});
