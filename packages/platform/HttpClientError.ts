/**
 * The request itself has failed: no connection, a time-out, an HTTP error status, or an unreadable answer. It
 * contains only the path, as headers and queries contain secrets, and errors are logged.
 */
export class HttpClientError extends Error {
  override readonly name = 'HttpClientError';

  constructor(
    message: string,
    readonly path: string,
    /** The HTTP status, if there was an answer. */
    readonly status?: number,
  ) {
    super(message);
  }
}
