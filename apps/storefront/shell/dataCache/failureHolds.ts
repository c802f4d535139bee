/**
 * In ms. Within this time a screen that draws again shows the last failure, instead of repeating the request.
 */
export const FAILURE_HOLDS = 5_000;
