const MEDIA_HOST = process.env.EXPO_PUBLIC_IMAGEKIT_MEDIA_BASE_URL ?? '';
const ACCOUNT = process.env.EXPO_PUBLIC_IMAGEKIT_CLOUDNAME ?? '';
/** The former host of avatars; the media host has them, too. */
const IMAGE_HOST = /^https?:\/\/[^/]+/.exec(process.env.EXPO_PUBLIC_MEDIA_BASE_URL ?? '')?.[0];
const ASSET_FOLDER = 'kivo-assets/';

const address = (kind: 'image' | 'video', steps: string, id: string) =>
  `${MEDIA_HOST}/${ACCOUNT}/${kind}/upload/${steps}/${encodeURI(id)}`;

const videoFile = (id: string) => (/\.(mp4|mov)$/i.test(id) ? id : `${id}.mp4`);

export const imageUrl = (id: string) => address('image', 'f_auto', id);
export const videoUrl = (id: string) => address('video', 'fl_lossy,q_auto:eco,f_auto', videoFile(id));
export const posterUrl = (id: string) =>
  `${address('video', 'c_fit,fl_lossy,q_auto:eco,f_auto', videoFile(id))}/ik-thumbnail.jpg`;

/** The address of an avatar on the media host; empty when there is none. */
export function formatAvatarUrl(url: string | null | undefined): string {
  if (!url?.trim()) return '';
  return (IMAGE_HOST ? url.replace(IMAGE_HOST, MEDIA_HOST) : url).replace(ASSET_FOLDER, '');
}
