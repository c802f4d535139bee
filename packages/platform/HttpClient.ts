import { HttpClientError } from './HttpClientError';
import { network } from './network';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type QueryParams = Readonly<Record<string, string | number | boolean | null | undefined>>;
export type HttpHeaders = Readonly<Record<string, string | null | undefined>>;

type HttpRequest = {
  /** A full URL. */
  endpoint: string;
  /** Encoded by the client. Null and undefined values are left out; an empty text is sent. */
  queryParams?: QueryParams;
  /** Sent as JSON. */
  body?: unknown;
  /** Headers without a value are left out. */
  headers?: HttpHeaders;
  signal?: AbortSignal;
  timeout?: number;
  /** Replaces the endpoint in errors and for observers, when the path itself contains private data. */
  recordedAs?: string;
};

/** An answer to any client, as observers get it. */
export type HttpAnswer = {
  endpoint: string;
  requestHeaders: HttpHeaders;
  body: unknown;
  /** Milliseconds between request and answer. */
  responseTime: number;
};

type Observer = (answer: HttpAnswer) => void;

const TIMEOUT = 30_000;
const JSON_ASKED = { Accept: 'application/json, text/plain, */*' };
const JSON_SENT = { 'Content-Type': 'application/json' };
const observers = new Set<Observer>();

/** The observer gets the answers of all clients, including those with an HTTP error status. */
export function observeHttpAnswers(observer: Observer): () => void {
  observers.add(observer);
  return () => observers.delete(observer);
}

export const pathOf = (url: string) => url.replace(/^[a-z][\w+.-]*:\/\/[^/?#]*/i, '').replace(/[?#].*$/s, '');

function addressOf(endpoint: string, queryParams: QueryParams = {}): string {
  const query = Object.entries(queryParams)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${endpoint}${endpoint.includes('?') ? '&' : '?'}${query}` : endpoint;
}

function decode(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Sends requests, and resolves with the decoded body of the answer. All requests to services use this class.
 */
export class HttpClient {
  /** `commonHeaders` returns the headers that this client adds for an endpoint. */
  constructor(private readonly commonHeaders: (endpoint: string) => HttpHeaders = () => ({})) {}

  async request<Body = unknown>(method: HttpMethod, request: HttpRequest): Promise<Body> {
    const { endpoint, queryParams, body, signal, timeout = TIMEOUT, recordedAs = endpoint } = request;
    const given = { ...this.commonHeaders(endpoint), ...request.headers };
    const requestHeaders = Object.fromEntries(Object.entries(given).filter(([, value]) => value)) as Record<
      string,
      string
    >;
    const startedAt = Date.now();
    const fail = (message: string, status?: number): never => {
      throw new HttpClientError(message, pathOf(recordedAs), status);
    };

    const { status, text } = await network
      .send({
        method,
        url: addressOf(endpoint, queryParams),
        headers: { ...JSON_ASKED, ...(body !== undefined && JSON_SENT), ...requestHeaders },
        body: JSON.stringify(body),
        signal,
        timeout,
      })
      .catch((failure: Error) => fail(failure.message));
    const answer = decode(text);
    const responseTime = Date.now() - startedAt;
    for (const observer of observers) {
      observer({ endpoint: recordedAs, requestHeaders, body: answer, responseTime });
    }
    if (status < 200 || status >= 300) fail(`HTTP status ${status}`, status);
    return answer as Body;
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
