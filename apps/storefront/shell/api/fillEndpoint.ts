import { encodeUrlPart } from '../encodeUrlPart';
import { ApiError } from './ApiError';

/**
 * Replaces each "{%%name%%}" of an endpoint template by its value; a missing value becomes empty. Values come
 * from links and servers, so each is encoded and stays one segment of the path. Throws for "." and "..",
 * which would climb the path even when encoded.
 */
export function fillEndpoint(
  template: string,
  params: Readonly<Record<string, string | number | null | undefined>>,
): string {
  return template.replace(/\{%%(\w+)%%\}/g, (_, name: string) => {
    const value = String(params[name] ?? '');
    if (value === '.' || value === '..') throw new ApiError(`No such ${name}`, { statusCode: 404 });
    return encodeUrlPart(value);
  });
}
