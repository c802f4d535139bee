/** Everything that screens need to pick media on the device and upload it. */
export * from '@platform/documentPicker';
export {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
export { MediaPreviewScreenModal } from './MediaPreviewScreenModal';
export { MediaSourceModal } from './MediaSourceModal';
export { MEDIA_SOURCE_DATA, MEDIA_SOURCE_IDS, UPLOAD_MEDIA_TITLE } from './mediaSources';
export { getValidDocumentFiles, getValidMediaFiles } from './pickedFiles';
export {
  openCamera,
  openDocumentPicker,
  openGallery,
  pickMediaFromGallery,
  pickMediaUsingCamera,
  pickMediaUsingFiles,
  SUPPORTED_FILE_TYPES,
} from './pickMedia';
export { uploadMedia } from './uploadMedia';
