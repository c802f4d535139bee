import type { IconName } from '@storefront/design/icons/icons';

export const UPLOAD_MEDIA_TITLE = 'Upload images';

export const MEDIA_SOURCE_IDS = {
  camera: 'upload-media-camera',
  gallery: 'upload-media-gallery',
  file: 'upload-media-file',
} as const;

export type MediaSourceId = (typeof MEDIA_SOURCE_IDS)[keyof typeof MEDIA_SOURCE_IDS];
export type MediaSource = { id: MediaSourceId; name: string; svg: IconName };

/** The order matters, as callers choose by position. */
export const MEDIA_SOURCE_DATA: readonly [MediaSource, MediaSource, MediaSource] = [
  { id: MEDIA_SOURCE_IDS.camera, name: 'Camera', svg: 'Camera' },
  { id: MEDIA_SOURCE_IDS.gallery, name: 'Gallery', svg: 'Gallery' },
  { id: MEDIA_SOURCE_IDS.file, name: 'File', svg: 'File' },
];
