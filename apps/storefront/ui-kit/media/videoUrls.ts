import {
  addThumbnailSuffix,
  currentId,
  isMediaIdADataOrTempFile,
  isMediaIdAUrl,
  isMediaIdAWebUrl,
} from './mediaIds';
import { getImageKitVideoUrl, IK_PROPS } from './mediaServices';
import { IK_QUALITY_FORMAT } from './transformations';

/** The addresses of a tile's video and its still picture. */
export function videoUrls(id: string, width: number | string) {
  const isFile = isMediaIdADataOrTempFile(id);
  const fromHost = (crop?: string) =>
    getImageKitVideoUrl({
      id: currentId(id),
      cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
      transformations: {
        width,
        crop,
        quality: 80,
        qualityAuto: IK_QUALITY_FORMAT.GOOD,
        format: 'auto',
      },
      shouldFetchThumbnail: Boolean(crop),
    });

  return {
    videoUrl: isFile || isMediaIdAUrl(id) ? id : fromHost(),
    thumbUrl: isFile ? id : isMediaIdAWebUrl(id) ? addThumbnailSuffix(id) : fromHost('fit'),
  };
}
