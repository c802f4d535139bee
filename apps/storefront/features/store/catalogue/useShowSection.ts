import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { CatalogMeasureRef } from './CatalogMeasures';

type Page = {
  catalog: CatalogMeasureRef;
  list: RefObject<ScrollViewInstance | null>;
  /** How far the list is scrolled. */
  offset: RefObject<number>;
  /** Of what comes in below the header when the page scrolls up. */
  barHeight?: number;
};

const SCROLL_MS = 700;
const MOST_MISSED = 400;

/** Gives a function that opens a section of the catalogue and scrolls the page to it. */
export function useShowSection({ catalog, list, offset, barHeight = 0 }: Page) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (id: string) => {
      const heading = catalog.current.headers.get(id);
      heading?.measureInWindow((_x, top, _width, height) => {
        // The heading comes to rest below the floating header.
        const rest = 2 * height + (top < 0 ? barHeight : 0);
        const scrollFrom = (y: number) =>
          list.current?.scrollTo({ y: offset.current + y - rest, animated: true });
        scrollFrom(top);
        clearTimeout(timer.current);
        // Rows that were first drawn on the way can be higher than expected.
        timer.current = setTimeout(
          () =>
            heading.measureInWindow((_left, y) => {
              const miss = Math.abs(y - rest);
              // More than that is a shopper who has scrolled on.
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
