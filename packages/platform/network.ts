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

/** The one way out to the services; tests put their answers in the place of `send`. */
export const network = {
  /** Resolves with any answer, whatever its status. Fails when none comes. */
  send({ method, url, headers, body, signal, timeout }: NetworkRequest): Promise<NetworkAnswer> {
    return new Promise((resolve, reject) => {
      // Unlike `fetch` it takes a file of the phone by its address, without reading it into memory.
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
