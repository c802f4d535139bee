export const COPIES = {
  TITLE: 'Store is blocked',
  MESSAGE: 'This store is temporarily blocked and is no longer accepting orders',
  GO_BACK: 'Go Back',
};
