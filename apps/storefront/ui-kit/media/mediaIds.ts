import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';

type Text = string | null | undefined;

export const isWebUri = (text: string) => /^https?:\/\//.test(text);
export const isUri = (text: string) => /^(https?:\/\/|file:\/\/|data:image)/.test(text);
/** At its start: a link may carry another one further on. */
export const hasHttpUrlScheme = (text: Text) => /^\s*https?:\/\//i.test(text ?? '');
export const isUrlImage = (text: Text) => /image\//i.test(text ?? '');
export const isUrlVideo = (text: Text) => /video\//i.test(text ?? '');
export const isMediaIdAUrl = (id: Text) => isUri(id ?? '');
export const isMediaIdAWebUrl = (id: Text) => isWebUri(id ?? '');

/** A file of this device that no media host has yet. */
export const isMediaIdADataOrTempFile = (id: Text) => /\/tmp\/|^data:/.test(id ?? '');

export const checkIfVideo = (file?: { type?: string | null } | null) =>
  file?.type?.startsWith('video') ?? false;

export const showVideoFallbackImg = (id: string) => (isUrlVideo(id) ? PRODUCT_IMG_FALLBACK : id);

type WithMedia = {
  mediaIds?: string[] | null;
  images?: string[] | null;
  imageIds?: string[] | null;
};

/** All media of an item, each once. */
export function getMediaAssets(item: WithMedia | null | undefined): string[] {
  const mediaIds = item?.mediaIds ?? [];
  const images = item?.images ?? item?.imageIds ?? [];
  return [...mediaIds, ...images.filter(id => !mediaIds.includes(id))];
}

export const mediaAssetsCount = (assets: { url?: string | null }[]) => ({
  image: assets.filter(({ url }) => isUrlImage(url)).length,
  video: assets.filter(({ url }) => isUrlVideo(url)).length,
});

/** Ids of older assets still name the folders that these have left. */
export const formatImageId = <Id extends Text>(id: Id) =>
  (id == null
    ? id
    : id
        .replace('doriv/doriv25/', 'doriv25/')
        .replace('doriv/', 'static-assets/')
        .replace('app-assets/', 'static-assets/')) as Id;

/** What to ask the media host for; a full address may hold an old folder's name and stays as it is. */
export const currentId = (id: string) => (isUri(id) ? id : formatImageId(id));

export const checkVideoExtension = <Id extends Text>(id: Id) =>
  (id == null || /\.(mp4|mov)$/i.test(id) ? id : `${id}.mp4`) as Id;

/** The media host keeps a still picture beside each video. */
export const addThumbnailSuffix = <Id extends Text>(id: Id) =>
  (id == null ? id : `${id}/ik-thumbnail.jpg`) as Id;
