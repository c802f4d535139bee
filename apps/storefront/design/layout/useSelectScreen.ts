import type { ScreenMap, ScreenSize } from './ScreenSize';
import { useScreenSize } from './useScreenSize';

/** The map's entry for the current screen size, else its default; never that of a smaller size. */
export const useSelectScreen = <T>(map: ScreenMap<T>) => selectScreen(map, useScreenSize());

const selectScreen = <T>(map: ScreenMap<T>, size: ScreenSize) => (size in map ? map[size] : map.default) as T;

/** For properties that take one value or a map by screen size. */
export function useByScreen<T extends string | number | boolean>(value: T | ScreenMap<T> | undefined) {
  const size = useScreenSize();
  return typeof value === 'object' ? selectScreen(value, size) : value;
}
