/** On the phone all screens come in the one bundle. */
export const fetchScreensAhead = () => {};
