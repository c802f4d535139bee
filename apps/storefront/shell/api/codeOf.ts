import { HttpClientError } from '@platform/HttpClientError';
import { ApiError } from './ApiError';

/** The code of a service's refusal; 0 when there was no answer. */
export function codeOf(failure: unknown): number {
  if (failure instanceof ApiError) return failure.errorCode;
  return failure instanceof HttpClientError ? (failure.status ?? 0) : 0;
}
