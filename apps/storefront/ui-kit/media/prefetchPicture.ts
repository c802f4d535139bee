import { prefetchImage } from '@platform/prefetchImage';
import { getIKImageUrl } from './imageUrls';
import { currentId } from './mediaIds';
import { IK_PROPS } from './mediaServices';

type Picture = { id: string; width: number; height: number };

/** Downloads what a `CdnImage` of this size will draw; answers whether it is there now. */
export const prefetchPicture = ({ id, ...size }: Picture) =>
  prefetchImage(getIKImageUrl({ ...size, id: currentId(id), cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME }));
