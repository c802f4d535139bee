// biome-ignore lint/style/noRestrictedImports: a sheet lies outside the list that opened it
import { createContext } from 'react';
import type { HostInstance } from 'react-native';

export const NEEDS_LAYOUT_EVENTS = false;

const reports = new WeakMap<Element, (isInView: boolean) => void>();
let observer: IntersectionObserver | undefined;

function observe() {
  observer ??= new IntersectionObserver(
    entries => {
      for (const { target, intersectionRatio } of entries) reports.get(target)?.(intersectionRatio > 0);
    },
    // The second threshold is crossed when a view that only touched the edge begins to show.
    { threshold: [0, 1e-6] },
  );
  return observer;
}

/** A browser reports by itself what becomes visible, whatever scrolls. */
export const ViewportContext = createContext({
  noticesScrolling: true,
  watch(view: HostInstance, report: (isInView: boolean) => void) {
    const element = view as unknown as Element;
    reports.set(element, report);
    observe().observe(element);
    return () => observe().unobserve(element);
  },
  moved() {},
  drifts: () => () => {},
});
