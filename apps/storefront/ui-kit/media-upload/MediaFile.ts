/** A picked file. */
export type MediaFile = {
  path: string;
  /** In bytes; 0 when the picker doesn't know it. */
  fileSize: number;
  /** For a file that a web page picked itself, its MIME type. */
  type: 'image' | 'video' | 'file' | `${string}/${string}`;
  duration?: number;
  contentType?: string;
  fileName?: string;
};

export type UploadedMedia = Pick<MediaFile, 'type'> & { mediaId: string };

/** Answers to a product's form are private; any other file can be seen by everybody who knows its id. */
export type AssetSource = 'PUBLIC_ASSET' | 'PRIVATE_ASSET';
