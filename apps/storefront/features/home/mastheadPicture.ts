import { HOMEPAGE_MASTHEAD } from '@storefront/shell/constants/mediaIds';

/** The picture that opens the home, whatever its feed brings. */
export const mastheadPicture = (windowWidth: number) => ({
  id: HOMEPAGE_MASTHEAD,
  width: windowWidth,
  height: 0.9 * windowWidth,
});
