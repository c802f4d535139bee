import { type ApiEnvelope, ApiError } from './ApiError';
import { API_SUCCESS_STATUS_CODE } from './statusCodes';

/** Fails with `ApiError` unless the server reports success; the server's own text wins over the call's. */
export function assertSuccess(response: ApiEnvelope | null | undefined, failureText: string) {
  if (response?.statusCode !== API_SUCCESS_STATUS_CODE) {
    throw new ApiError(response?.statusMessage || failureText, response);
  }
}

/** The data of a successful answer; fails with `ApiError` when there is none, or it is null, false, 0 or "". */
export function dataOf<Data>(response: ApiEnvelope<Data>, failureText: string): NonNullable<Data> {
  assertSuccess(response, failureText);
  // The text of a success, "OK", explains no failure.
  if (!response.data) throw new ApiError(failureText, { ...response, statusMessage: '' });
  return response.data;
}
