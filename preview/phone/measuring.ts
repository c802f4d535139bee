import { UIManager } from 'react-native';

type Callback = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;
type Place = { left: number; top: number };

let waiting: { node: HTMLElement; callback: Callback }[] = [];

/**
 * Tells all views their places at once. The library measures each in a task of its own, from the view up to the page,
 * which makes a screen of many views lay itself out, and draw itself, again and again.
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

/** Where it stands in the window, whatever moves or scales it at the moment. */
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
