type Log = (first: unknown, ...rest: unknown[]) => undefined;

/**
 * Called with every failure that the chat recovers from. Records nothing, as messages and names are private.
 */
export const logError: Log = () => undefined;
export const logInfo: Log = () => undefined;
export const logDebug: Log = () => undefined;
