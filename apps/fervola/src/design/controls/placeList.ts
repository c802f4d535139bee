type Size = { width: number; height: number };

/** Between a list and the right edge of the screen. */
const LEAST_SPACE = 12;

/** A list covers its chip and grows downwards or, where the screen ends, upwards. */
export function placeList({ x, y, h }: { x: number; y: number; h: number }, list: Size, screen: Size) {
  return {
    left: Math.min(x, screen.width - list.width - LEAST_SPACE),
    top: y + list.height > screen.height ? Math.max(0, y + h - list.height) : y,
  };
}
