import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** What the catalogue tells the screen around it, so that the screen can lead to a section. */
export type CatalogMeasures = {
  /** Section id → its heading. */
  headers: Map<string, HostInstance>;
  /** Unfolds a section. */
  openCategory?: (id: string) => void;
};

export type CatalogMeasureRef = RefObject<CatalogMeasures>;
