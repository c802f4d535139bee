import { type DocumentPickerOptions, FILES_TYPES, pickDocument } from '@platform/documentPicker';
import {
  type MediaPickerAnswer,
  type MediaPickerOptions,
  openCameraApp,
  openLibrary,
} from '@platform/mediaPicker';
import type { MediaFile } from './MediaFile';
import { getValidDocumentFiles, getValidMediaFiles } from './pickedFiles';

export const SUPPORTED_FILE_TYPES = [
  FILES_TYPES.doc,
  FILES_TYPES.docx,
  FILES_TYPES.pdf,
  FILES_TYPES.images,
  FILES_TYPES.video,
];

const DEFAULT_VIDEO_DURATION_LIMIT = 30;

const DEFAULT_PICKER_OPTIONS: MediaPickerOptions = {
  mediaType: 'photo',
  maxWidth: 1024,
  maxHeight: 1024,
  videoQuality: 'low',
  quality: 1,
};

const ERROR_MESSAGES: Record<string, string | undefined> = {
  camera_unavailable: 'Camera not available on this device',
  permission: 'Permission not satisfied',
  others: 'Oops!! something went wrong',
};

export const getPickerErrorMessage = (code: string) => ERROR_MESSAGES[code] ?? '';

/** A cancelled pick returns an empty list. */
function handlePickerResponse({ errorCode, didCancel, assets }: MediaPickerAnswer): MediaFile[] {
  if (errorCode) throw new Error(getPickerErrorMessage(errorCode));
  return didCancel ? [] : getValidMediaFiles(assets);
}

export const openGallery = async (options: MediaPickerOptions = { mediaType: 'photo', selectionLimit: 1 }) =>
  handlePickerResponse(await openLibrary(options));

export const openCamera = async (options: MediaPickerOptions) =>
  handlePickerResponse(await openCameraApp(options));

export async function openDocumentPicker(options?: DocumentPickerOptions): Promise<MediaFile[]> {
  try {
    const document = await pickDocument(options);
    return document ? getValidDocumentFiles([document]) : [];
  } catch {
    return [];
  }
}

export const pickMediaFromGallery = (options?: MediaPickerOptions) =>
  openGallery({ ...DEFAULT_PICKER_OPTIONS, selectionLimit: 1, ...options });

export const pickMediaUsingCamera = (options?: MediaPickerOptions) =>
  openCamera({
    ...DEFAULT_PICKER_OPTIONS,
    cameraType: 'back',
    ...options,
    durationLimit: options?.durationLimit || DEFAULT_VIDEO_DURATION_LIMIT,
  });

export const pickMediaUsingFiles = (options?: DocumentPickerOptions) =>
  openDocumentPicker({ type: SUPPORTED_FILE_TYPES, ...options });
