import type { LottieViewProps } from './LottieView';

/**
 * Whether a list in the document has a gap. No valid animation has one, and the browser's player never
 * finishes reading such a list.
 */
const hasGap = (value: unknown): boolean =>
  Array.isArray(value)
    ? value.some(item => item === null || hasGap(item))
    : typeof value === 'object' && value !== null && Object.values(value).some(hasGap);

async function fetchJson(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The animation is answered with ${response.status}.`);
  return response.json();
}

export const addressOf = (source: LottieViewProps['source']) =>
  typeof source === 'string'
    ? source
    : typeof source === 'object' && 'uri' in source
      ? source.uri
      : undefined;

/**
 * An animation's document, which is fetched if only its address is given. Throws if the browser's player
 * can't play it.
 */
export async function playableLottie(source: LottieViewProps['source']) {
  const address = addressOf(source);
  const document = (address ? await fetchJson(address) : source) as Record<string, unknown>;
  if (!Array.isArray(document?.layers) || hasGap(document)) throw new Error('This is no animation.');
  return document;
}
