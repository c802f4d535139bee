// biome-ignore lint/style/noRestrictedImports: a sheet lies outside the list that opened it
import { createContext } from 'react';
import type { HostInstance } from 'react-native';

export const NEEDS_LAYOUT_EVENTS = false;

const reports = new WeakMap<Element, (isInView: boolean) => void>();
const tell: IntersectionObserverCallback = entries => {
  for (const { target, intersectionRatio } of entries) reports.get(target)?.(intersectionRatio > 0);
};
// The second threshold reports a view that so far only touched the edge.
const threshold = [0, 1e-6];
let inSight: IntersectionObserver | undefined;

function observerOf(element: Element, reach: number) {
  if (!reach) {
    inSight ??= new IntersectionObserver(tell, { threshold });
    return inSight;
  }
  let scroller = element.parentElement;
  while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY))
    scroller = scroller.parentElement;
  return new IntersectionObserver(tell, { root: scroller, rootMargin: `${reach}px 0px`, threshold });
}

/** A browser reports visibility by itself, whatever scrolls. */
export const ViewportContext = createContext({
  noticesScrolling: true,
  watch(view: HostInstance, report: (isInView: boolean) => void, reach = 0) {
    const element = view as unknown as Element;
    reports.set(element, report);
    const observer = observerOf(element, reach);
    observer.observe(element);
    return () => observer.unobserve(element);
  },
  moved() {},
});
