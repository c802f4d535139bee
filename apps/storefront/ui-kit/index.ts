export { getMediaUrl } from './media/getMediaUrl';
export { getIKImageUrl, getImageUrl } from './media/imageUrls';
export {
  addThumbnailSuffix,
  checkIfVideo,
  checkVideoExtension,
  formatImageId,
  getMediaAssets,
  hasHttpUrlScheme,
  isMediaIdADataOrTempFile,
  isMediaIdAUrl,
  isMediaIdAWebUrl,
  isUri,
  isUrlImage,
  isUrlVideo,
  isWebUri,
  mediaAssetsCount,
  showVideoFallbackImg,
} from './media/mediaIds';
export {
  CLOUDINARY_BASE_URL,
  getCloudinaryImageBaseUrl,
  getCloudinaryImageUrl,
  getCloudinaryVideoBaseUrl,
  getCloudinaryVideoUrl,
  getImageKitImageBaseUrl,
  getImageKitImageUrl,
  getImageKitVideoBaseUrl,
  getImageKitVideoUrl,
  isCloudinaryUrl,
  isImageKitUrl,
  parseCloudinaryUrl,
  parseImageKitUrl,
} from './media/mediaServices';
export {
  getIKImageFormatForPlatform,
  getImageFormatForPlatform,
  getImagePixelRatio,
} from './media/platformPictures';
export {
  getCloudinaryTransformation,
  getCloudinaryTransformationsFromChildren,
  getImageKitTransformation,
  getImageKitTransformationsFromChildren,
  IK_QUALITY_FORMAT,
} from './media/transformations';
