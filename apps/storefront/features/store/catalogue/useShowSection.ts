import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { CatalogMeasureRef } from './CatalogMeasures';

type Page = {
  catalog: CatalogMeasureRef;
  list: RefObject<ScrollViewInstance | null>;
  /** The list's scroll offset. */
  offset: RefObject<number>;
  /** The height of the bar that appears below the header when the page scrolls up. */
  barHeight?: number;
};

const SCROLL_MS = 700;
const MOST_MISSED = 400;

/** Returns a function that opens a section of the catalogue and scrolls the page to it. */
export function useShowSection({ catalog, list, offset, barHeight = 0 }: Page) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (id: string) => {
      const heading = catalog.current.headers.get(id);
      heading?.measureInWindow((_x, top, _width, height) => {
        // The heading must end up below the floating header.
        const rest = 2 * height + (top < 0 ? barHeight : 0);
        const scrollFrom = (y: number) =>
          list.current?.scrollTo({ y: offset.current + y - rest, animated: true });
        scrollFrom(top);
        clearTimeout(timer.current);
        // Scrolls once more, as rows that are first drawn on the way can be higher than expected.
        timer.current = setTimeout(
          () =>
            heading.measureInWindow((_left, y) => {
              const miss = Math.abs(y - rest);
              // A larger distance means that the shopper has scrolled on.
              if (miss > 4 && miss < MOST_MISSED) scrollFrom(y);
            }),
          SCROLL_MS,
        );
        catalog.current.openCategory?.(id);
      });
    },
    [catalog, list, offset, barHeight],
  );
}
