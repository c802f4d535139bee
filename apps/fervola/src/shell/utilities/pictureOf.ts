import { MEDIA_TYPE } from '../enumerations';

type Media = readonly ({ type?: string | null; url?: string | null } | null)[] | null;

/** A restaurant's first picture. */
export const pictureOf = (media?: Media) => media?.find(file => file?.type !== MEDIA_TYPE.VIDEO)?.url;
