import { encodeUrlPart } from '../encodeUrlPart';

/**
 * Puts the values in the place of the "{%%name%%}" of an endpoint template. They come from links and servers, so
 * each is encoded and stays one segment of the path. A missing value gives an empty text.
 */
export function fillEndpoint(
  template: string,
  params: Readonly<Record<string, string | number | null | undefined>>,
): string {
  return template.replace(/\{%%(\w+)%%\}/g, (_, name: string) => {
    const value = encodeUrlPart(String(params[name] ?? ''));
    // Dots alone would climb the path.
    return /^\.{1,2}$/.test(value) ? value.replaceAll('.', '%2E') : value;
  });
}
