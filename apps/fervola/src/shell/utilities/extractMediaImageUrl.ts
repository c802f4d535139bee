import { MEDIA_TYPE } from '../enumerations';

type Media = { type?: string | null; url?: string | null; placeholder?: { url?: string | null } | null };

/** The still picture of an image or a video. */
export function extractMediaImageUrl(media?: Media | null) {
  switch (media?.type) {
    case MEDIA_TYPE.VIDEO:
      return media.placeholder?.url || null;
    case MEDIA_TYPE.IMAGE:
      return media.url || null;
    default:
      return null;
  }
}
