import type { FileBody } from './localFile';

type Options = {
  headers: Record<string, string>;
  signal: AbortSignal;
  /** Milliseconds. */
  timeout: number;
};

/** Stores a file under a URL. Any answer but success fails, so what resolves is stored. */
export function putFile(url: string, body: FileBody, { headers, signal, timeout }: Options): Promise<void> {
  const sent = new Headers(headers);
  // The phone sends no file without a content type.
  if ('uri' in body && !sent.has('Content-Type')) sent.set('Content-Type', body.type);

  return new Promise((resolve, reject) => {
    // Unlike `fetch` it takes a file of the phone by its address, without reading it into memory.
    const request = new XMLHttpRequest();
    const abort = () => request.abort();
    const fail = (text: string) => () => reject(new Error(text));

    request.open('PUT', url);
    request.timeout = timeout;
    sent.forEach((value, name) => {
      request.setRequestHeader(name, value);
    });
    request.onload = () => {
      if (request.status >= 200 && request.status < 300) resolve();
      else fail(`HTTP status ${request.status}`)();
    };
    request.onerror = fail('Network request failed');
    request.ontimeout = fail('Timed out');
    request.onabort = fail('Aborted');
    request.onloadend = () => signal.removeEventListener('abort', abort);
    signal.addEventListener('abort', abort);
    request.send(body as XMLHttpRequestBodyInit);
  });
}
