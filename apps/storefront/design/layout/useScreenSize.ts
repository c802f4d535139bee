import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { getScreenSize } from './ScreenSize';

const readers = new Set<() => void>();
// Cached, as every box reads it and asking the window is slow.
let size = getScreenSize();

Dimensions.addEventListener('change', () => {
  size = getScreenSize();
  for (const reader of [...readers]) reader();
});

function subscribe(reader: () => void) {
  readers.add(reader);
  return () => readers.delete(reader);
}

const current = () => size;

/** Redraws its component only when the size class changes, not with every width. */
export const useScreenSize = () => useSyncExternalStore(subscribe, current, current);
