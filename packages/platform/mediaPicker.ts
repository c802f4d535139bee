import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
} from 'expo-image-picker';
import { fitPicture } from './fitPicture';

export type MediaPickerOptions = {
  mediaType?: 'photo' | 'video' | 'mixed';
  /** The maximum number of items; without it, there is no limit. */
  selectionLimit?: number;
  /** Larger pictures are scaled to fit. */
  maxWidth?: number;
  maxHeight?: number;
  /** From 0 to 1, which is the best quality. */
  quality?: number;
  /** On Android the camera app decides. */
  videoQuality?: 'low' | 'high';
  cameraType?: 'back' | 'front';
  /** In seconds. */
  durationLimit?: number;
};

export type PickedMedia = {
  uri?: string;
  fileSize?: number;
  type?: string;
  duration?: number;
  fileName?: string;
};

export type MediaPickerAnswer = {
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
  didCancel?: boolean;
  assets?: PickedMedia[];
};

type ErrorCode = NonNullable<MediaPickerAnswer['errorCode']>;

const ERROR_CODES: Record<string, ErrorCode | undefined> = {
  ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT: 'camera_unavailable',
  ERR_USER_REJECTED_PERMISSIONS: 'permission',
  ERR_MISSING_CAMERA_PERMISSION: 'permission',
};

/** Opens the phone's picture library, or in a browser the device's files. */
export const openLibrary = (options: MediaPickerOptions) =>
  answerOf(() => launchImageLibraryAsync(toNative(options)), options);

/** Opens the camera. Its pictures aren't added to the phone's library. */
export const openCameraApp = (options: MediaPickerOptions) =>
  answerOf(async () => {
    await requestCameraPermissionsAsync();
    return launchCameraAsync(toNative(options));
  }, options);

async function answerOf(
  launch: () => Promise<ImagePickerResult>,
  options: MediaPickerOptions,
): Promise<MediaPickerAnswer> {
  try {
    const { canceled, assets } = await launch();
    if (canceled) return { didCancel: true };
    const picked: PickedMedia[] = [];
    // One at a time, as a phone can't hold many decoded photos in memory. The limit is applied here, as a
    // browser's picker has none.
    for (const asset of assets.slice(0, options.selectionLimit || undefined)) {
      picked.push(await fitted(asset, options));
    }
    return { assets: picked };
  } catch (error) {
    return { errorCode: ERROR_CODES[(error as { code?: string }).code ?? ''] ?? 'others' };
  }
}

const MEDIA_TYPES: Record<NonNullable<MediaPickerOptions['mediaType']>, ImagePickerOptions['mediaTypes']> = {
  photo: 'images',
  video: 'videos',
  mixed: ['images', 'videos'],
};

const toNative = (options: MediaPickerOptions): ImagePickerOptions => ({
  mediaTypes: MEDIA_TYPES[options.mediaType ?? 'photo'],
  allowsMultipleSelection: options.selectionLimit !== 1,
  selectionLimit: options.selectionLimit,
  quality: options.quality,
  cameraType: options.cameraType === 'front' ? CameraType.front : CameraType.back,
  videoMaxDuration: options.durationLimit,
  ...(options.videoQuality === 'low' && {
    videoQuality: UIImagePickerControllerQualityType.Low,
    videoExportPreset: VideoExportPreset.LowQuality,
  }),
});

async function fitted(asset: ImagePickerAsset, options: MediaPickerOptions): Promise<PickedMedia> {
  const { uri, fileSize, mimeType, width, height } = asset;
  const picked = {
    uri,
    fileSize,
    type: mimeType,
    duration: asset.duration ?? undefined,
    fileName: asset.fileName ?? undefined,
  };
  const { maxWidth = width, maxHeight = height } = options;
  if (width <= maxWidth && height <= maxHeight) return picked;
  return { ...picked, ...(await fitPicture(uri, mimeType, { maxWidth, maxHeight }, options.quality)) };
}
