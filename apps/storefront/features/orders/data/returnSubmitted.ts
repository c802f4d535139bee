/** Stored as "true" once a return was asked for, until the order's page has taken it in. */
export const RETURN_SUBMITTED_STORAGE_KEY = 'return-submitted';
