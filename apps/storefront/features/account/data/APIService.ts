import type { ApiClient } from '@storefront/shell/api/ApiClient';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { assertSuccess } from '@storefront/shell/api/dataOf';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';

/** One resource of the consumer service: its base URL and the client that reaches it. */
export class APIService {
  constructor(
    readonly endpoint: string,
    readonly client: ApiClient,
  ) {}

  /** The data of a successful answer; anything else fails with the server's text, or with `message`. */
  async handleResponse<Data>(response: ApiEnvelope<Data>, message = GENERIC_ERROR_MESSAGE) {
    assertSuccess(response, message);
    return response.data;
  }
}
