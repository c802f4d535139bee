type Log = (first: unknown, ...rest: unknown[]) => undefined;

/** Everything that the chat gets over by itself passes here. It records nothing: messages and names are private. */
export const logError: Log = () => undefined;
export const logInfo: Log = () => undefined;
export const logDebug: Log = () => undefined;
