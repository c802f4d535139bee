import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';

type Text = string | null | undefined;

export const isWebUri = (text: string) => /^https?:\/\//.test(text);
export const isUri = (text: string) => /^(https?:\/\/|file:\/\/|data:image)/.test(text);
/** Checks only the beginning, as a link may contain another one further on. */
export const hasHttpUrlScheme = (text: Text) => /^\s*https?:\/\//i.test(text ?? '');
export const isUrlImage = (text: Text) => /image\//i.test(text ?? '');
export const isUrlVideo = (text: Text) => /video\//i.test(text ?? '');
export const isMediaIdAUrl = (id: Text) => isUri(id ?? '');
export const isMediaIdAWebUrl = (id: Text) => isWebUri(id ?? '');

/** Whether this is a file on the device that hasn't been uploaded yet. */
export const isMediaIdADataOrTempFile = (id: Text) => /\/tmp\/|^data:/.test(id ?? '');

export const checkIfVideo = (file?: { type?: string | null } | null) =>
  file?.type?.startsWith('video') ?? false;

export const showVideoFallbackImg = (id: string) => (isUrlVideo(id) ? PRODUCT_IMG_FALLBACK : id);

type WithMedia = {
  mediaIds?: string[] | null;
  images?: string[] | null;
  imageIds?: string[] | null;
};

/** All media of an item, without duplicates. */
export function getMediaAssets(item: WithMedia | null | undefined): string[] {
  const mediaIds = item?.mediaIds ?? [];
  const images = item?.images ?? item?.imageIds ?? [];
  return [...mediaIds, ...images.filter(id => !mediaIds.includes(id))];
}

export const mediaAssetsCount = (assets: { url?: string | null }[]) => ({
  image: assets.filter(({ url }) => isUrlImage(url)).length,
  video: assets.filter(({ url }) => isUrlVideo(url)).length,
});

/** Replaces the old folder names in the ids of older assets. */
export const formatImageId = <Id extends Text>(id: Id) =>
  (id == null
    ? id
    : id
        .replace('doriv/doriv25/', 'doriv25/')
        .replace('doriv/', 'static-assets/')
        .replace('app-assets/', 'static-assets/')) as Id;

/**
 * The id for requests to the media host. A full address may contain an old folder's name, and isn't changed.
 */
export const currentId = (id: string) => (isUri(id) ? id : formatImageId(id));

export const checkVideoExtension = <Id extends Text>(id: Id) =>
  (id == null || /\.(mp4|mov)$/i.test(id) ? id : `${id}.mp4`) as Id;

/** The id of the still picture that the media host keeps for each video. */
export const addThumbnailSuffix = <Id extends Text>(id: Id) =>
  (id == null ? id : `${id}/ik-thumbnail.jpg`) as Id;
