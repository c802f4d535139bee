/** One picked file. */
export type MediaFile = {
  path: string;
  /** In bytes; 0 when the picker doesn't tell. */
  fileSize: number;
  /** A file that a web page picked by itself has its MIME type here. */
  type: 'image' | 'video' | 'file' | `${string}/${string}`;
  duration?: number;
  contentType?: string;
  fileName?: string;
};

export type UploadedMedia = Pick<MediaFile, 'type'> & { mediaId: string };

/** Private are the answers to a product's form; all else may be seen by anyone who knows its id. */
export type AssetSource = 'PUBLIC_ASSET' | 'PRIVATE_ASSET';
