/** In points; a shorter drag is a press. */
const LEAST_DRAG = 8;
const GLIDE_MS = 500;

/** Lets a mouse scroll by dragging, as a finger does. The app hears of it as of a mouse wheel. */
export function scrollByDragging() {
  // Otherwise the browser takes hold of pictures and links.
  addEventListener('dragstart', event => event.preventDefault());
  addEventListener('pointerdown', follow, true);
}

function follow({ pointerType, button, target, clientX, clientY }: PointerEvent) {
  const pressed = target as Element;
  if (pointerType !== 'mouse' || button !== 0 || pressed.closest('input, textarea, select, video[controls]'))
    return;
  const end = new AbortController();
  const { signal } = end;
  let [x, y] = [clientX, clientY];
  let scroller: Element | undefined;
  let isSideways = false;

  const move = (event: PointerEvent) => {
    const [dx, dy] = [x - event.clientX, y - event.clientY];
    if (!scroller) {
      if (Math.hypot(dx, dy) < LEAST_DRAG) return;
      isSideways = Math.abs(dx) > Math.abs(dy);
      scroller = scrollerAround(pressed, isSideways);
      if (!scroller) return end.abort();
      stopSnapping(scroller, Number.POSITIVE_INFINITY);
      addEventListener('click', refuse, { capture: true, signal });
    }
    [x, y] = [event.clientX, event.clientY];
    const [deltaX, deltaY] = isSideways ? [dx, 0] : [0, dy];
    const wheel = new WheelEvent('wheel', { deltaX, deltaY, bubbles: true, cancelable: true });
    if (pressed.dispatchEvent(wheel)) scroller.scrollBy(deltaX, deltaY);
  };

  const letGo = () => {
    removeEventListener('pointermove', move);
    if (scroller) settle(scroller, isSideways ? Math.sign(clientX - x) : 0);
    // The click follows at once.
    setTimeout(() => end.abort());
  };

  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', letGo, { signal });
}

const refuse = (click: Event) => {
  click.preventDefault();
  click.stopPropagation();
};

/** What a finger would scroll; nothing if the view handles its touches itself. */
function scrollerAround(pressed: Element, isSideways: boolean) {
  for (let view: Element | null = pressed; view; view = view.parentElement) {
    const { overflowX, overflowY, touchAction } = getComputedStyle(view);
    if (touchAction === 'none') return;
    const isLonger = isSideways ? view.scrollWidth > view.clientWidth : view.scrollHeight > view.clientHeight;
    if (isLonger && /auto|scroll/.test(isSideways ? overflowX : overflowY)) return view;
  }
}

/** Goes on to the next page where a row has pages. */
function settle(scroller: Element, direction: number) {
  const { scrollLeft } = scroller;
  for (const animation of scroller.getAnimations()) animation.cancel();
  // The browser jumps to the nearest page. So only ask it for the place, and go there more gently.
  if (Math.sign(scroller.scrollLeft - scrollLeft) !== direction) scroller.scrollBy(direction, 0);
  const left = scroller.scrollLeft;
  stopSnapping(scroller, GLIDE_MS);
  scroller.scrollLeft = scrollLeft;
  // React Native's own `scrollTo` stands on the element.
  scroller.scroll({ left, behavior: 'smooth' });
}

/** Otherwise a row with pages would turn one at each move of the mouse. */
const stopSnapping = (scroller: Element, duration: number) =>
  scroller.animate({ scrollSnapType: ['none', 'none'] }, { duration });
