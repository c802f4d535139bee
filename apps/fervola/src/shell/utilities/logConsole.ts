/** Takes what is worth a look while developing; the app itself writes nothing. */
export function logConsole(..._values: unknown[]) {}
