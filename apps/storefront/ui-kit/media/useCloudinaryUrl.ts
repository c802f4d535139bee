import { type ReactNode, useContext, useMemo } from 'react';
import { CloudinaryContext } from './CloudinaryContext';
import { getImageUrl } from './imageUrls';
import { currentId } from './mediaIds';

type Picture = {
  id?: string | null;
  width?: number;
  height?: number;
  format?: string;
  resourceType?: string;
  children?: ReactNode;
};

/** The address of a picture in the account of the nearest provider. */
export function useCloudinaryUrl({ id, width, height, format, resourceType, children }: Picture) {
  const { cloudName, baseUrl: cloudBaseUrl, folderName } = useContext(CloudinaryContext);
  return useMemo(
    () =>
      id
        ? getImageUrl({
            id: currentId(id),
            cloudBaseUrl,
            cloudName,
            cloudResourceType: resourceType,
            folderName,
            width,
            height,
            format,
            children,
          })
        : undefined,
    [id, cloudBaseUrl, cloudName, resourceType, folderName, width, height, format, children],
  );
}
