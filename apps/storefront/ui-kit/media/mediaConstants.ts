/** Shown in a tile without an id. */
export const IMAGE_PLACEHOLDER = 'doriv/catalog_item_placeholder';
export const MAX_VIDEO_LAYOUT_SIZE = 60;

/** The size of the play sign, and of the icon in it. */
export const PREVIEW_CONTROL_SIZE = {
  CONTAINER: { LARGE: 48, SMALL: 24 },
  ICON: { LARGE: 18, SMALL: 9 },
} as const;

export const VIDEO_CONTROL_ICON = { play: 'Play', pause: 'Paused' } as const;

export const TEST_ID = {
  VIDEO_PREVIEW: 'video-preview',
  VIDEO_PREVIEW_THUMBNAIL: 'video-preview-thumbnail',
  VIDEO_PREVIEW_CONTROL: 'video-preview-control',
} as const;
