type Touch = { pageX: number; pageY: number };
/** The fingers on the screen, and the gesture's distance since it began. */
type Gesture = { touches: readonly Touch[]; dx: number; dy: number };

export type PanBox = {
  /** The size of the visible part. */
  cropWidth: number;
  cropHeight: number;
  /** The size of the content before it is enlarged. */
  imageWidth: number;
  imageHeight: number;
  pinchToZoom: boolean;
  enableDoubleClickZoom: boolean;
  minScale: number;
  maxScale: number;
};

/** Scaled about its centre, then moved: the offsets are in the content's own units. */
type Transform = { x: number; y: number; scale: number };

/** The longest time between the taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 200;
const DOUBLE_TAP_SCALE = 2;
/** How many pixels a finger may move during a tap. */
const TAP_REACH = 10;
const PIXELS_PER_SCALE = 200;
/**
 * Too small to see: marks the edge that the content has reached, so that further movement goes to the pager.
 */
const NUDGE = 1e-10;

const clamp = (value: number, bound: number) => Math.max(-bound, Math.min(bound, value));
const distanceOf = (one: Touch, other: Touch) =>
  Number(Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY).toFixed(1));

/**
 * How fingers move and enlarge one picture. The part of a horizontal drag that the picture can't follow goes
 * to the pager around it: `outer`, positive towards the previous picture.
 */
export function createImagePan() {
  const transform: Transform = { x: 0, y: 0, scale: 1 };
  let previous: { dx: number; dy: number } | undefined;
  let pinch: number | undefined;
  let centre = { x: 0, y: 0 };
  let outer = 0;
  let lastTap = Number.NEGATIVE_INFINITY;
  let isDoubleTap = false;

  const boundOf = (image: number, crop: number) => (image * transform.scale - crop) / 2 / transform.scale;

  /** Takes back the pager's part of the drag first; returns what is left for the picture. */
  function takeFromPager(step: number) {
    if (!outer || step * outer >= 0) {
      if (outer) outer += step;
      return step;
    }
    const isEnough = Math.abs(outer) > Math.abs(step);
    const left = isEnough ? 0 : step + outer;
    outer = isEnough ? outer + step : 0;
    return left;
  }

  function pan({ dx, dy }: Gesture, box: PanBox) {
    const stepX = previous ? dx - previous.dx : 0;
    const stepY = previous ? dy - previous.dy : 0;
    previous = { dx, dy };
    const before = outer;

    if (box.imageWidth * transform.scale > box.cropWidth) {
      const bound = boundOf(box.imageWidth, box.cropWidth);
      transform.x += takeFromPager(stepX) / transform.scale;
      if (Math.abs(transform.x) > bound) outer += Math.sign(transform.x) * NUDGE;
      transform.x = clamp(transform.x, bound);
    } else {
      outer += stepX;
    }
    if (box.imageHeight * transform.scale > box.cropHeight) transform.y += stepY / transform.scale;
    return outer || before ? outer : undefined;
  }

  function zoom([one, other]: readonly [Touch, Touch], box: PanBox) {
    const distance = distanceOf(one, other);
    if (pinch !== undefined) {
      const wanted = transform.scale + (distance - pinch) / PIXELS_PER_SCALE;
      const scale = Math.max(box.minScale, Math.min(box.maxScale, wanted));
      const change = scale - transform.scale;
      transform.x -= (centre.x * change) / scale;
      transform.y -= (centre.y * change) / scale;
      transform.scale = scale;
    }
    pinch = distance;
  }

  return {
    transform: transform as Readonly<Transform>,

    /** True when a double tap has changed the transform. */
    start({ touches: [one, other] }: Pick<Gesture, 'touches'>, box: PanBox, now: number) {
      previous = undefined;
      pinch = undefined;
      isDoubleTap = false;
      if (one && other) {
        centre = {
          x: (one.pageX + other.pageX) / 2 - box.cropWidth / 2,
          y: (one.pageY + other.pageY) / 2 - box.cropHeight / 2,
        };
        return false;
      }
      isDoubleTap = now - lastTap < DOUBLE_TAP;
      lastTap = isDoubleTap ? Number.NEGATIVE_INFINITY : now;
      if (!isDoubleTap || !box.enableDoubleClickZoom) return false;
      transform.x = 0;
      if (transform.scale === 1) {
        transform.scale = DOUBLE_TAP_SCALE;
      } else {
        transform.scale = 1;
        transform.y = 0;
      }
      return true;
    },

    /** The pager's part of the drag so far; undefined when the move doesn't concern the pager. */
    move(gesture: Gesture, box: PanBox) {
      if (isDoubleTap) return undefined;
      const [one, other] = gesture.touches;
      // Two quick flings are no double tap.
      if (other || Math.hypot(gesture.dx, gesture.dy) > TAP_REACH) lastTap = Number.NEGATIVE_INFINITY;
      if (!one || !other) return pan(gesture, box);
      // After a pinch, the finger that stays starts a new drag.
      previous = undefined;
      if (box.pinchToZoom) zoom([one, other], box);
      return undefined;
    },

    /** Brings the picture back into its bounds; false after a double tap, which has settled already. */
    end(box: PanBox) {
      if (isDoubleTap) return false;
      transform.scale = Math.max(1, transform.scale);
      const { scale } = transform;
      const settled = (offset: number, image: number, crop: number) =>
        image * scale <= crop ? 0 : clamp(offset, boundOf(image, crop));
      transform.x = settled(transform.x, box.imageWidth, box.cropWidth);
      transform.y = settled(transform.y, box.imageHeight, box.cropHeight);
      outer = 0;
      return true;
    },
  };
}
