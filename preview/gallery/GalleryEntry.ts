import type { ComponentType, ReactNode } from 'react';

/** One thing to look at: a control, widget or icon family in its main states. */
export type GalleryEntry = {
  /** Stands in the page's address (`?app=gallery&entry=…`) and names the browser journey. */
  id: string;
  title: string;
  Component: ComponentType;
};

/** What a section's file exports. */
export type GallerySection = {
  ENTRIES: GalleryEntry[];
  /** Puts each entry inside what its app puts it in: a theme, a host for overlays. */
  Frame?: ComponentType<{ children: ReactNode }>;
};
