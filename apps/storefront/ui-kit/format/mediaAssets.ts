export const MEDIA_TYPE = { VIDEO: 'video', IMAGE: 'image' } as const;

/** Word documents, old and new. */
export const DOC_MIME_TYPES = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
];

type Media = { type?: string } | null | undefined;

/** Counts the pictures and videos in a list, by kind ("image") or MIME type ("image/png"). */
export function calculateMediaTypeAssets(list: readonly Media[]) {
  const count = (kind: string) => list.filter(media => media?.type?.includes(kind)).length;
  return { video: count(MEDIA_TYPE.VIDEO), image: count(MEDIA_TYPE.IMAGE) };
}

/** The file name after the first "-" in a path's last segment: "IMAGE/4f2-my-cat.png" → "my-cat.png". */
export function getMediaAssetName(path: string | undefined) {
  const [, ...name] = path?.split('/').pop()?.split('-') ?? [];
  return name.join('-');
}
