/** "true" after a return request, until the order's page has read it. */
export const RETURN_SUBMITTED_STORAGE_KEY = 'return-submitted';
