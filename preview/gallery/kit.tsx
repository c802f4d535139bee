import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

export const ENTRIES: GalleryEntry[] = [];
