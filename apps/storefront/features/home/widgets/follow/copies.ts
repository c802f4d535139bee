export const COPIES = { SHOW_ALL: 'Show all' };
