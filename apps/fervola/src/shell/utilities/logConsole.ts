/** For values of interest during development; does nothing, so that the app writes no logs. */
export function logConsole(..._values: unknown[]) {}
