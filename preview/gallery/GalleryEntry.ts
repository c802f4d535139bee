import type { ComponentType } from 'react';

/** One thing to look at: a control, widget or icon family in its main states. */
export type GalleryEntry = {
  /** Stands in the page's address (`?app=gallery&entry=…`) and names the browser journey. */
  id: string;
  title: string;
  Component: ComponentType;
};
