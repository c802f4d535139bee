import { prefetchImage } from '@platform/prefetchImage';
import { getIKImageUrl } from './imageUrls';
import { currentId } from './mediaIds';
import { IK_PROPS } from './mediaServices';

type Picture = { id: string; width: number; height: number };

/** Downloads the picture that a `CdnImage` of this size will draw; resolves with whether that worked. */
export const prefetchPicture = ({ id, ...size }: Picture) =>
  prefetchImage(getIKImageUrl({ ...size, id: currentId(id), cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME }));
