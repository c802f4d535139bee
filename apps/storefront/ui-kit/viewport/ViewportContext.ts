import { createContext } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

type Rect = { left: number; top: number; right: number; bottom: number };
type Watcher = (area: Promise<Rect>) => void;

/** Whether an `InView` must say when it is laid out anew. */
export const HEARS_OF_LAYOUT = false;

/** Long enough for a fast scroll to stay smooth. */
const CHECK_MS = 100;
/** A marquee moves by a few pixels meanwhile. */
const DRIFT_MS = 1000;

const placeOf = (view: HostInstance) =>
  new Promise<Rect>(resolve =>
    view.measureInWindow((left, top, width, height) =>
      resolve({ left, top, right: left + width, bottom: top + height }),
    ),
  );

const overlap = (one: Rect, other: Rect): Rect => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

/** What a scrolling view shows of its content; the phone itself tells nobody what comes into sight. */
export class Viewport {
  private readonly watchers = new Set<Watcher>();
  private timer?: ReturnType<typeof setTimeout>;
  private hasMovedSince = false;
  private view?: HostInstance;

  /** Without an outer one it is the window. */
  constructor(private readonly outer?: Viewport) {}

  place(view: HostInstance) {
    this.view = view;
    this.moved();
  }

  /** Something scrolled or changed its size: looks again soon, and once more after the last move. */
  moved() {
    if (this.timer) {
      this.hasMovedSince = true;
      return;
    }
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.check();
      if (this.hasMovedSince) this.moved();
      this.hasMovedSince = false;
    }, CHECK_MS);
  }

  /** Tells whenever it has looked whether any of `view` is in sight. */
  watch(view: HostInstance, report: (isInView: boolean) => void) {
    const watcher: Watcher = async area => {
      const { left, top, right, bottom } = overlap(await placeOf(view), await area);
      if (this.watchers.has(watcher)) report(left < right && top < bottom);
    };
    this.watchers.add(watcher);
    this.moved();
    return () => void this.watchers.delete(watcher);
  }

  /** Looks again each second while an animation moves the content; gives the function that ends it. */
  drifts() {
    const timer = setInterval(() => this.moved(), DRIFT_MS);
    return () => clearInterval(timer);
  }

  /** Looks again whenever an outer view moves. */
  follow() {
    const watcher = () => this.check();
    this.outer?.watchers.add(watcher);
    return () => {
      this.outer?.watchers.delete(watcher);
      clearTimeout(this.timer);
    };
  }

  private check() {
    if (!this.watchers.size) return;
    const area = this.area();
    for (const watcher of this.watchers) watcher(area);
  }

  private async area(): Promise<Rect> {
    if (!this.outer) {
      const { width, height } = Dimensions.get('window');
      return { left: 0, top: 0, right: width, bottom: height };
    }
    const outer = await this.outer.area();
    return this.view ? overlap(await placeOf(this.view), outer) : outer;
  }
}

export const ViewportContext = createContext(new Viewport());
