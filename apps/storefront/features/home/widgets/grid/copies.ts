export const COPIES = {
  FOLLOW: 'Favourite',
  SEE_MORE: 'See More',
  SEE_LESS: 'See Less',
  CLOSE: 'Close',
};

export const EMPTY_COPIES = {
  TITLE: ['Favourite the sites', 'you love'],
  TEXT: 'and access them from here whenever you want!',
  VIDEO: 'watch video to see how',
};
