import { currentId, isUri, isUrlVideo } from './mediaIds';
import { getImageKitImageUrl, getImageKitVideoUrl, IK_PROPS } from './mediaServices';
import { devicePixels, getIKImageFormatForPlatform } from './platformPictures';
import { IK_QUALITY_FORMAT, type Transformation } from './transformations';

type Options = Pick<Transformation, 'width' | 'height' | 'format' | 'crop' | 'qualityAuto'>;

/** The address of a tile's picture or video in exactly its size; `getMediaUrl` rounds sizes instead. */
export function getTileUrl(
  id: string,
  {
    width,
    height,
    format = getIKImageFormatForPlatform(),
    crop = 'fit',
    qualityAuto = IK_QUALITY_FORMAT.ECO,
  }: Options = {},
) {
  if (isUri(id)) return id;
  const isVideo = isUrlVideo(id);
  const getUrl = isVideo ? getImageKitVideoUrl : getImageKitImageUrl;
  return getUrl({
    id: currentId(id),
    cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
    transformations: {
      width: devicePixels(width),
      height: isVideo ? undefined : devicePixels(height),
      format,
      crop,
      qualityAuto,
    },
  });
}
