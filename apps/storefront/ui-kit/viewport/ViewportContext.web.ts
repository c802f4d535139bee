// biome-ignore lint/style/noRestrictedImports: a sheet lies outside the list that opened it
import { createContext } from 'react';
import type { HostInstance } from 'react-native';

export const NEEDS_LAYOUT_EVENTS = false;

const reports = new WeakMap<Element, (isInView: boolean) => void>();
/** By their reach. */
const observers = new Map<number, IntersectionObserver>();

function observe(reach: number) {
  const known = observers.get(reach);
  if (known) return known;
  const margin = `${Math.round(reach)}px 0px`;
  // `scrollMargin` is for what scrolls within the page. A browser without it reports what is in sight.
  const margins: IntersectionObserverInit & { scrollMargin: string } = {
    rootMargin: margin,
    scrollMargin: margin,
  };
  const observer = new IntersectionObserver(
    entries => {
      for (const { target, intersectionRatio } of entries) reports.get(target)?.(intersectionRatio > 0);
    },
    // The second threshold is crossed when a view that only touched the edge begins to show.
    { ...margins, threshold: [0, 1e-6] },
  );
  observers.set(reach, observer);
  return observer;
}

/** A browser reports by itself what becomes visible, whatever scrolls. */
export const ViewportContext = createContext({
  noticesScrolling: true,
  watch(view: HostInstance, report: (isInView: boolean) => void, reach = 0) {
    const element = view as unknown as Element;
    reports.set(element, report);
    const observer = observe(reach);
    observer.observe(element);
    return () => observer.unobserve(element);
  },
  moved() {},
  drifts: () => () => {},
});
