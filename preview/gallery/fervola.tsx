import type { GalleryEntry } from './GalleryEntry';

export const ENTRIES: GalleryEntry[] = [];
