/**
 * The request itself failed: no connection, a time-out, an HTTP error status, an answer that can't be read.
 * It names the path alone, because headers and queries carry secrets and errors end up in logs.
 */
export class HttpClientError extends Error {
  override readonly name = 'HttpClientError';

  constructor(
    message: string,
    readonly path: string,
    /** The HTTP status, when there was an answer. */
    readonly status?: number,
  ) {
    super(message);
  }
}
