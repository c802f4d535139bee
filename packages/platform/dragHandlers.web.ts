import type { ScrollViewProps } from 'react-native';
import type { dragHandlers as native } from './dragHandlers';

/** A browser's scroll views know no drag; a wheel that turns is one, too. */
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
