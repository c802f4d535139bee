import axios, { type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { HttpClientError } from './HttpClientError';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type QueryParams = Readonly<Record<string, string | number | boolean | null | undefined>>;
export type HttpHeaders = Readonly<Record<string, string | null | undefined>>;

export type HttpRequest = {
  /** A full URL. */
  endpoint: string;
  /** Encoded here; a null or undefined one is left out, an empty text is sent. */
  queryParams?: QueryParams;
  /** Sent as JSON. */
  body?: unknown;
  /** One without a value is left out. */
  headers?: HttpHeaders;
  signal?: AbortSignal;
  timeout?: number;
};

/** An answer of any client, as those who observe all of them see it. */
export type HttpAnswer = {
  endpoint: string;
  requestHeaders: HttpHeaders;
  body: unknown;
  /** Milliseconds between request and answer. */
  responseTime: number;
};

type Observer = (answer: HttpAnswer) => void;

const TIMEOUT = 30_000;
const observers = new Set<Observer>();

/** The observer sees every answer of every client, also one with an HTTP error status. */
export function observeHttpAnswers(observer: Observer): () => void {
  observers.add(observer);
  return () => observers.delete(observer);
}

export const pathOf = (url: string) => url.replace(/^[a-z][\w+.-]*:\/\/[^/?#]*/i, '').replace(/[?#].*$/s, '');

function toClientError(failure: unknown, endpoint: string): HttpClientError {
  const path = pathOf(endpoint);
  if (isCancel(failure)) return new HttpClientError('Aborted', path);
  if (isAxiosError(failure)) return new HttpClientError(failure.message, path, failure.response?.status);
  return new HttpClientError(failure instanceof Error ? failure.message : 'Request failed', path);
}

/** Sends requests and resolves with the decoded body of the answer. All services are reached through one of these. */
export class HttpClient {
  /** `commonHeaders` gives the headers that this client adds to a request to that endpoint. */
  constructor(private readonly commonHeaders: (endpoint: string) => HttpHeaders = () => ({})) {}

  async request<Body = unknown>(method: HttpMethod, request: HttpRequest): Promise<Body> {
    const { endpoint, queryParams, body, signal, timeout = TIMEOUT } = request;
    const given = { ...this.commonHeaders(endpoint), ...request.headers };
    const headers = Object.fromEntries(Object.entries(given).filter(([, value]) => value)) as Record<
      string,
      string
    >;
    const startedAt = Date.now();
    const observe = (answer: AxiosResponse<unknown>) => {
      const responseTime = Date.now() - startedAt;
      for (const observer of observers) {
        observer({ endpoint, requestHeaders: headers, body: answer.data, responseTime });
      }
    };

    try {
      const answer = await axios.request<Body>({
        url: endpoint,
        method,
        params: queryParams,
        data: body,
        headers,
        signal,
        timeout,
      });
      observe(answer);
      return answer.data;
    } catch (failure) {
      if (isAxiosError(failure) && failure.response) observe(failure.response);
      throw toClientError(failure, endpoint);
    }
  }

  get<Body = unknown>(request: HttpRequest) {
    return this.request<Body>('GET', request);
  }
  post<Body = unknown>(request: HttpRequest) {
    return this.request<Body>('POST', request);
  }
  put<Body = unknown>(request: HttpRequest) {
    return this.request<Body>('PUT', request);
  }
  patch<Body = unknown>(request: HttpRequest) {
    return this.request<Body>('PATCH', request);
  }
  delete<Body = unknown>(request: HttpRequest) {
    return this.request<Body>('DELETE', request);
  }
}
