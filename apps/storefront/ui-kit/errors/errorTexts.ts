import { HttpClientError } from '@platform/HttpClientError';
import { ApiError } from '@storefront/shell/api/ApiError';

const NO_CONNECTION = "Something's not right. Please try checking both wifi/4G or try again later.";
const SERVER_FAULT = "Something's not right. Please try again later.";

/** The title for a failed request; null when the view's own title fits. */
export function getErrorTitle(error: unknown): string | null {
  if (error instanceof HttpClientError) return 'Connection Error';
  return error instanceof ApiError ? error.errorTitle : null;
}

/** The description of a failed request; null when the view's own text fits. */
export function getErrorDescription(error: unknown): string | null {
  const message = String((error as Partial<Error> | null | undefined)?.message ?? '');
  if (error instanceof HttpClientError || /aborted/i.test(message)) return NO_CONNECTION;
  if (!(error instanceof ApiError)) return null;
  return error.is5xxError() || /server error/i.test(error.errorMessage) ? SERVER_FAULT : error.errorMessage;
}
