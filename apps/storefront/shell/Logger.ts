export const LogLevel = { DEBUG: 1, INFO: 2, ERROR: 3, NONE: 999 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

let level: LogLevel = LogLevel.NONE;

/**
 * Prints only the fields that identify the fault, as an error may also hold a server's answer or a request's
 * headers.
 */
function describe(value: unknown): unknown {
  if (!(value instanceof Error)) return value;
  const { name, message, stack } = value;
  const { status, path, errorCode } = value as { status?: number; path?: string; errorCode?: number };
  return { name, message, status: status ?? errorCode, path, stack };
}

function print(method: 'debug' | 'info' | 'error', ...values: unknown[]) {
  try {
    console[method](...values.map(describe));
  } catch {
    // Logging never fails, even for a value that can't be printed.
  }
}

export const Logger = {
  setLogLevel(next: LogLevel) {
    level = next;
  },
  debug(text: string, value?: unknown) {
    if (level <= LogLevel.DEBUG) print('debug', text, value);
  },
  info(text: string, value?: unknown) {
    if (level <= LogLevel.INFO) print('info', text, value);
  },
  error(message: string, details?: unknown) {
    if (level <= LogLevel.ERROR) print('error', message, details);
  },
  /** For unexpected failures. */
  recordError(error: unknown) {
    if (level <= LogLevel.INFO) print('error', error);
  },
};
