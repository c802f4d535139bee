import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createListeners } from './createListeners';

const DOUBLE_PRESS_MS = 300;

const { subscribe, tell } = createListeners();
let uncoveredAt = 0;

/** When something that covered the screens went last. */
export const lastUncovered = () => uncoveredAt;

/**
 * For what covers the screens. `goesByPress` is false for what nobody's press takes away at once, such as a
 * loader.
 */
export function useCovers(isCovering: boolean, goesByPress = true) {
  useLayoutEffect(() => {
    if (!isCovering) return;
    return () => {
      uncoveredAt = performance.now();
      if (goesByPress) tell();
    };
  }, [isCovering, goesByPress]);
}

/**
 * Lies over the screens for a moment when a sheet or dialog has closed, so that the second of two quick
 * presses on the button that closed it doesn't land on what lay beneath.
 */
export function DoublePressLayer() {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = subscribe(() => {
      setIsThere(true);
      clearTimeout(timer);
      timer = setTimeout(() => setIsThere(false), DOUBLE_PRESS_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return isThere && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
