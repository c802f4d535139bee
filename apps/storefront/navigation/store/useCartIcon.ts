import { useCallback } from 'react';

/** The icon of the Cart tab: an empty or a full bag. */
export const useCartIcon = (count: number) =>
  useCallback(
    (focused: boolean) => {
      if (count > 0) return focused ? 'BagFullFilled' : 'BagFull';
      return count === 0 && focused ? 'BagEmptyFilled' : 'BagEmpty';
    },
    [count],
  );
