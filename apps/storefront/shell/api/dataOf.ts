import { type ApiEnvelope, ApiError } from './ApiError';
import { API_SUCCESS_STATUS_CODE } from './statusCodes';

/**
 * Throws `ApiError` unless the server reports success. The server's own text takes precedence over
 * `failureText`.
 */
export function assertSuccess(response: ApiEnvelope | null | undefined, failureText: string) {
  if (response?.statusCode !== API_SUCCESS_STATUS_CODE) {
    throw new ApiError(response?.statusMessage || failureText, response);
  }
}

/** The data of a successful answer; throws `ApiError` when there is none, or it is null, false, 0 or "". */
export function dataOf<Data>(response: ApiEnvelope<Data>, failureText: string): NonNullable<Data> {
  assertSuccess(response, failureText);
  // Without the answer's text: it is the "OK" of a success, which explains no failure.
  if (!response.data) throw new ApiError(failureText, { ...response, statusMessage: '' });
  return response.data;
}
