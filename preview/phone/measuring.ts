import { UIManager } from 'react-native';

type Callback = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;
type Place = { left: number; top: number };

let waiting: { node: HTMLElement; callback: Callback }[] = [];

/**
 * Measures all views together. The library measures each in its own task, walking up to the page, so that a
 * screen with many views is laid out and drawn again and again.
 */
export function measureTogether() {
  Object.assign(UIManager, {
    measure(node: HTMLElement | null, callback: Callback) {
      if (!node?.parentElement) return;
      if (waiting.length === 0) setTimeout(tellPlaces);
      waiting.push({ node, callback });
    },
  });
}

function tellPlaces() {
  const places = new Map<Element, Place>();
  const calls = waiting
    .filter(({ node }) => node.isConnected)
    .map(({ node, callback }) => {
      const { left, top } = placeOf(node, places);
      const parent = placeOf(node.parentElement as HTMLElement, places);
      const { offsetWidth, offsetHeight } = node;
      return () => callback(left - parent.left, top - parent.top, offsetWidth, offsetHeight, left, top);
    });
  waiting = [];
  for (const call of calls) {
    try {
      call();
    } catch (error) {
      reportError(error);
    }
  }
}

/** The view's position in the window, without its current transforms. */
function placeOf(node: HTMLElement, known: Map<Element, Place>): Place {
  const before = known.get(node);
  if (before) return before;
  const frame = node.offsetParent as HTMLElement | null;
  const place = { left: node.offsetLeft - window.scrollX, top: node.offsetTop - window.scrollY };
  if (frame) {
    const { left, top } = placeOf(frame, known);
    place.left = node.offsetLeft + left + frame.clientLeft - frame.scrollLeft;
    place.top = node.offsetTop + top + frame.clientTop - frame.scrollTop;
  }
  known.set(node, place);
  return place;
}
