import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo } from 'react';
import { IK_PROPS } from './mediaServices';

type CloudinarySettings = { cloudName: string; baseUrl: string; folderName?: string };

const DEFAULTS: CloudinarySettings = {
  cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
  baseUrl: IK_PROPS.IMAGEKIT_MEDIA_BASE_URL,
};

/** The account from which `CImage` and `CImageBackground` load their pictures. */
export const CloudinaryContext = createContext(DEFAULTS);

type Props = Partial<CloudinarySettings> & { children: ReactNode };

export function CloudinaryContextProvider({
  cloudName = DEFAULTS.cloudName,
  baseUrl = DEFAULTS.baseUrl,
  folderName,
  children,
}: Props) {
  const settings = useMemo(() => ({ cloudName, baseUrl, folderName }), [cloudName, baseUrl, folderName]);
  return <CloudinaryContext value={settings}>{children}</CloudinaryContext>;
}
