/** A failure is shown, not repeated, when its screen draws again within this time. */
export const FAILURE_HOLDS = 5_000;
