type Log = (first: unknown, ...rest: unknown[]) => void;

/** Everything that the chat gets over by itself passes here. It records nothing: messages and names are private. */
export const logError: Log = () => {};
export const logInfo: Log = () => {};
export const logDebug: Log = () => {};
