import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** What the screen needs of the catalogue to scroll to a section. */
export type CatalogMeasures = {
  /** Section id → its heading. */
  headers: Map<string, HostInstance>;
  /** Unfolds a section. */
  openCategory?: (id: string) => void;
};

export type CatalogMeasureRef = RefObject<CatalogMeasures>;
