import type { ScrollViewProps } from 'react-native';
import type { dragHandlers as native } from './dragHandlers';

/** Scroll views in a browser don't report drags. A turn of the mouse wheel counts as one, too. */
export const dragHandlers: typeof native = (start, end) =>
  ({
    onTouchStart: start,
    onTouchEnd: end,
    onTouchCancel: end,
    onWheel() {
      start();
      end();
    },
  }) as ScrollViewProps;
