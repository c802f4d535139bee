import type { FileBody } from './localFile';
import { network } from './network';

type Options = {
  headers: Record<string, string>;
  signal: AbortSignal;
  /** Milliseconds. */
  timeout: number;
};

/** Uploads a file to a URL. Rejects on any answer but success. */
export async function putFile(url: string, file: FileBody, { headers, ...options }: Options): Promise<void> {
  const sent = new Headers(headers);
  // The phone can't send a file without a content type.
  if ('uri' in file && !sent.has('Content-Type')) sent.set('Content-Type', file.type);

  const { status } = await network.send({
    method: 'PUT',
    url,
    body: file as XMLHttpRequestBodyInit,
    headers: Object.fromEntries(sent.entries()),
    ...options,
  });
  if (status < 200 || status >= 300) throw new Error(`HTTP status ${status}`);
}
