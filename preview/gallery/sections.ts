import type { GalleryEntry } from './GalleryEntry';

/** Every section is fetched when it is opened, so a section costs nothing to the others. */
export const SECTIONS: Record<string, () => Promise<GalleryEntry[]>> = {
  foundation: async () => (await import('./foundation')).ENTRIES,
  design: async () => (await import('./design')).ENTRIES,
  controls: async () => (await import('./controls')).ENTRIES,
  kit: async () => (await import('./kit')).ENTRIES,
  fervola: async () => (await import('./fervola')).ENTRIES,
};
