import type { ComponentType, ReactNode } from 'react';

/** An entry of the gallery: a control, widget or icon family in its main states. */
export type GalleryEntry = {
  /** The id in the page's address (`?app=gallery&entry=…`), and in the name of the browser journey. */
  id: string;
  title: string;
  Component: ComponentType;
};

/** The exports of a section's file. */
export type GallerySection = {
  ENTRIES: GalleryEntry[];
  /** Wraps each entry in what its app provides: a theme, and a host for overlays. */
  Frame?: ComponentType<{ children: ReactNode }>;
};
