import { createContext } from 'react';
import type { HostInstance } from 'react-native';

export const HEARS_OF_LAYOUT = true;

const reports = new WeakMap<Element, (isInView: boolean) => void>();
let observer: IntersectionObserver | undefined;

function observe() {
  observer ??= new IntersectionObserver(
    entries => {
      for (const { target, intersectionRatio } of entries) reports.get(target)?.(intersectionRatio > 0);
    },
    // The second one tells a view that shows from one that only touches the edge.
    { threshold: [0, 1e-6] },
  );
  return observer;
}

/** The browser itself tells what comes into sight, whatever scrolls. */
export const ViewportContext = createContext({
  watch(view: HostInstance, report: (isInView: boolean) => void) {
    const element = view as unknown as Element;
    reports.set(element, report);
    observe().observe(element);
    return () => observe().unobserve(element);
  },
  moved() {},
  drifts: () => () => {},
});
