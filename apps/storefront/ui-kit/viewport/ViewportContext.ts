// biome-ignore lint/style/noRestrictedImports: a sheet lies outside the list that opened it
import { createContext } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

type Rect = { left: number; top: number; right: number; bottom: number };
/** Called with the visible area of the window at each check. */
type Watcher = (visible: Promise<Rect>) => void;

/** Whether each `InView` has to call `moved` when its layout changes. */
export const NEEDS_LAYOUT_EVENTS = true;

/** In ms; more frequent measuring makes fast scrolling stutter. */
const CHECK_MS = 100;
/** In ms. While a sheet slides in, its measured position is wrong, so it is measured again afterwards. */
const SETTLE_MS = 500;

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

/**
 * A scroll view or list that tells the views inside it whether they are visible. Phones have no event for
 * that, so the views are measured after each scroll and each change of layout.
 */
export class Viewport {
  private readonly watchers = new Set<Watcher>();
  private timer?: ReturnType<typeof setTimeout>;
  private hasMovedSince = false;
  private lastLook?: ReturnType<typeof setTimeout>;
  private view?: HostInstance;

  /** `outer` is the surrounding scroll view; the outermost viewport has none, and stands for the window. */
  constructor(private readonly outer?: Viewport) {}

  /** False without an `IOScrollView` around, as an ordinary list doesn't report its scrolling. */
  get noticesScrolling() {
    return this.outer !== undefined;
  }

  place(view: HostInstance) {
    this.view = view;
    this.moved();
  }

  /**
   * Call this after a scroll, a change of layout or the end of an animation. Measures at most every
   * `CHECK_MS`, once after the last call, and once more when everything has settled.
   */
  moved() {
    clearTimeout(this.lastLook);
    this.lastLook = setTimeout(() => this.check(), SETTLE_MS);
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

  /**
   * After each measurement, reports whether any part of `view` is visible, or within `reach`. Returns the
   * function that stops it.
   */
  watch(view: HostInstance, report: (isInView: boolean) => void, reach = 0) {
    const watcher: Watcher = async visible => {
      const place = await placeOf(view);
      const near = { ...place, top: place.top - reach, bottom: place.bottom + reach };
      const { left, top, right, bottom } = overlap(near, await visible);
      if (this.watchers.has(watcher)) report(left < right && top < bottom);
    };
    this.watchers.add(watcher);
    this.moved();
    return () => void this.watchers.delete(watcher);
  }

  /** Also measures whenever the outer viewport does. Returns the function that stops it. */
  follow() {
    const watcher = () => this.check();
    this.outer?.watchers.add(watcher);
    return () => {
      this.outer?.watchers.delete(watcher);
      clearTimeout(this.timer);
      clearTimeout(this.lastLook);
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
