type NetworkRequest = {
  method: string;
  url: string;
  headers: Readonly<Record<string, string>>;
  body?: XMLHttpRequestBodyInit;
  signal?: AbortSignal;
  /** Milliseconds. */
  timeout: number;
};

type NetworkAnswer = { status: number; text: string };

/** Sends all requests to the services; tests replace `send`. */
export const network = {
  /** Resolves with any answer, whatever its status; rejects when there is none. */
  send({ method, url, headers, body, signal, timeout }: NetworkRequest): Promise<NetworkAnswer> {
    return new Promise((resolve, reject) => {
      // Unlike `fetch`, it can send a file on the phone by its address, without loading it into memory.
      const request = new XMLHttpRequest();
      const abort = () => request.abort();
      const fail = (text: string) => () => reject(new Error(text));
      if (signal?.aborted) return fail('Aborted')();

      request.open(method, url);
      request.timeout = timeout;
      for (const name in headers) request.setRequestHeader(name, headers[name] as string);
      request.onload = () => resolve({ status: request.status, text: request.responseText });
      request.onerror = fail('Network Error');
      request.ontimeout = fail('Timed out');
      request.onabort = fail('Aborted');
      request.onloadend = () => signal?.removeEventListener('abort', abort);
      signal?.addEventListener('abort', abort);
      request.send(body);
    });
  },
};
