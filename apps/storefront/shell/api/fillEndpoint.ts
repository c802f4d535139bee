import { encodeUrlPart } from '../encodeUrlPart';
import { ApiError } from './ApiError';

/**
 * Puts the values in the place of the "{%%name%%}" of an endpoint template. They come from links and servers, so
 * each is encoded and stays one segment of the path. A missing value gives an empty text. Fails for "." and "..",
 * which climb the path however they are encoded.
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
