/** On the phone all screens are in one bundle, so there is nothing to fetch. */
export const fetchScreensAhead = () => {};
