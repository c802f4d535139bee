import { isUri } from './mediaIds';
import { IK_PROPS } from './mediaServices';

export type Lottie = Record<string, unknown>;

export const getLottieUrl = (id: string) =>
  isUri(id) ? id : `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/static-assets/${id}`;

/** Whether a list has a gap. No animation has one, and the browser's player searches such a list without end. */
const hasGap = (value: unknown): boolean =>
  Array.isArray(value)
    ? value.some(item => item === null || hasGap(item))
    : typeof value === 'object' && value !== null && Object.values(value).some(hasGap);

/** The animation at an address; the empty text when there is none. */
export async function getLottiData(url: string): Promise<Lottie | ''> {
  try {
    const response = await fetch(url);
    if (response.ok === false) return '';
    const data = await response.json();
    // The player crashes on other documents.
    return Array.isArray(data?.layers) && !hasGap(data) ? data : '';
  } catch {
    return '';
  }
}
