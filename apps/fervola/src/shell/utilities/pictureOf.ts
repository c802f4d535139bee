import { MEDIA_TYPE } from '../enumerations';

type Media = readonly ({ type?: string | null; url?: string | null } | null)[] | null;

/** The first picture, which stands for a restaurant. */
export const pictureOf = (media?: Media) => media?.find(file => file?.type !== MEDIA_TYPE.VIDEO)?.url;
