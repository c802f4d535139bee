export { getNumber, getNumberInShorthandFormat, isNumber } from './format/numbers';
export { CdnImage } from './media/CdnImage';
export { CdnImageBackground } from './media/CdnImageBackground';
export { CImage } from './media/CImage';
export { CImageBackground } from './media/CImageBackground';
export { CloudinaryContext, CloudinaryContextProvider } from './media/CloudinaryContext';
export { Emoji } from './media/Emoji';
export { getMediaUrl } from './media/getMediaUrl';
export { ItemImages } from './media/ItemImages';
export { getIKImageUrl, getImageUrl } from './media/imageUrls';
export { CTransformation, ImagekitTransformation } from './media/markers';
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
