import { createListeners } from '@platform/createListeners';
import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { getScreenSize } from './ScreenSize';

const { subscribe, tell } = createListeners();
// Cached, as every box reads it and asking the window is slow.
let size = getScreenSize();

Dimensions.addEventListener('change', () => {
  size = getScreenSize();
  tell();
});

const current = () => size;

/** Redraws its component only when the size class changes, not with every width. */
export const useScreenSize = () => useSyncExternalStore(subscribe, current, current);
