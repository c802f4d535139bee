import { codeOf } from './codeOf';

const TIMED_OUT = 408;

/**
 * Whether the server has refused, so that nothing has changed there. After any other failure that is unknown.
 */
export function wasRefused(failure: unknown): boolean {
  const code = codeOf(failure);
  return code >= 400 && code !== TIMED_OUT && !(code >= 500 && code < 600);
}
