import { type ReactNode, useMemo } from 'react';
import { getIKImageUrl } from './imageUrls';
import { currentId } from './mediaIds';
import { IK_PROPS } from './mediaServices';

type Picture = {
  id?: string | null;
  width?: number;
  height?: number;
  format?: string;
  resourceType?: string;
  optimizedDpr?: boolean;
  children?: ReactNode;
};

/** The address of a picture on the media host. */
export function useIKImageUrl({ id, width, height, format, resourceType, optimizedDpr, children }: Picture) {
  return useMemo(
    () =>
      id
        ? getIKImageUrl({
            id: currentId(id),
            cloudBaseUrl: IK_PROPS.IMAGEKIT_MEDIA_BASE_URL,
            cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
            cloudResourceType: resourceType,
            width,
            height,
            format,
            optimizedDpr,
            children,
          })
        : undefined,
    [id, width, height, format, resourceType, optimizedDpr, children],
  );
}
