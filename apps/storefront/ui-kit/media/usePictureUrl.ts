import { type ReactNode, useContext, useMemo } from 'react';
import { CloudinaryContext } from './CloudinaryContext';
import { getIKImageUrl, getImageUrl } from './imageUrls';
import { currentId } from './mediaIds';
import { IK_PROPS, type MediaRequest } from './mediaServices';

type Picture = {
  id?: string | null;
  width?: number;
  height?: number;
  format?: string;
  resourceType?: string;
  optimizedDpr?: boolean;
  children?: ReactNode;
};

type Account = Pick<MediaRequest, 'cloudBaseUrl' | 'cloudName' | 'folderName'>;

function usePictureUrl(
  getUrl: typeof getIKImageUrl,
  { cloudBaseUrl, cloudName, folderName }: Account,
  { id, resourceType: cloudResourceType, width, height, format, optimizedDpr, children }: Picture,
) {
  return useMemo(() => {
    if (!id) return undefined;
    const account = { cloudBaseUrl, cloudName, cloudResourceType, folderName };
    return getUrl({ ...account, id: currentId(id), width, height, format, optimizedDpr, children });
  }, [
    getUrl,
    cloudBaseUrl,
    cloudName,
    cloudResourceType,
    folderName,
    id,
    width,
    height,
    format,
    optimizedDpr,
    children,
  ]);
}

const MEDIA_HOST = { cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME };

/** The address of a picture on the media host. */
export const useIKImageUrl = (picture: Picture) => usePictureUrl(getIKImageUrl, MEDIA_HOST, picture);

/** The address of a picture in the account of the nearest provider. */
export function useCloudinaryUrl(picture: Picture) {
  const { baseUrl, cloudName, folderName } = useContext(CloudinaryContext);
  return usePictureUrl(getImageUrl, { cloudBaseUrl: baseUrl, cloudName, folderName }, picture);
}
