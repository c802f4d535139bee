export const COPIES = { DOWNLOAD: 'Download', VIEW_LINK: 'View Link' };
