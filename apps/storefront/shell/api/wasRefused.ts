import { HttpClientError } from '@platform/HttpClientError';
import { ApiError } from './ApiError';

const TIMED_OUT = 408;

/** Whether the server has said no, so that nothing has changed there. Any other failure leaves that open. */
export function wasRefused(failure: unknown): boolean {
  const code =
    failure instanceof ApiError
      ? failure.errorCode
      : failure instanceof HttpClientError
        ? (failure.status ?? 0)
        : 0;
  return code >= 400 && code !== TIMED_OUT && !(code >= 500 && code < 600);
}
