import { isUri } from './mediaIds';
import { IK_PROPS } from './mediaServices';

export type Lottie = Record<string, unknown>;

export const getLottieUrl = (id: string) =>
  isUri(id) ? id : `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/static-assets/${id}`;

/** The animation at an address; empty when there is none. */
export async function getLottiData(url: string): Promise<Lottie | ''> {
  try {
    const response = await fetch(url);
    if (response.ok === false) return '';
    const data = await response.json();
    // The player crashes on documents without layers.
    return Array.isArray(data?.layers) ? data : '';
  } catch {
    return '';
  }
}
