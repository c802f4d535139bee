export const COPIES = { BACK: 'Back', CLEAR: 'Clear Search' };
