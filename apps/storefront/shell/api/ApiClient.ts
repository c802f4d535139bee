import { HttpClient, type HttpMethod, type QueryParams } from '@platform/HttpClient';
import type { ApiEnvelope } from './ApiError';
import { standardHeaders } from './standardHeaders';
import { withoutNulls } from './withoutNulls';

export type ApiRequest = {
  /** An endpoint template with its values filled in. */
  endpoint: string;
  queryParams?: QueryParams;
  body?: unknown;
  signal?: AbortSignal;
};

/**
 * Sends requests to the consumer API with the session's headers. Resolves with the whole body and doesn't
 * check its `statusCode`; use `dataOf` for that.
 */
export class ApiClient {
  private readonly http = new HttpClient(standardHeaders);

  get<Data = unknown>(request: ApiRequest) {
    return this.send<Data>('GET', request);
  }
  post<Data = unknown>(request: ApiRequest) {
    return this.send<Data>('POST', request);
  }
  put<Data = unknown>(request: ApiRequest) {
    return this.send<Data>('PUT', request);
  }
  patch<Data = unknown>(request: ApiRequest) {
    return this.send<Data>('PATCH', request);
  }
  delete<Data = unknown>(request: ApiRequest) {
    return this.send<Data>('DELETE', request);
  }

  private async send<Data>(method: HttpMethod, request: ApiRequest): Promise<ApiEnvelope<Data>> {
    return withoutNulls(await this.http.request<ApiEnvelope<Data>>(method, request));
  }
}
