import type { LinearGradientProps } from 'expo-linear-gradient';

type Gradient = Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>;

const SIDES = { x: ['right', 'left'], y: ['bottom', 'top'] } as const;

const pointOf = (point: NonNullable<Gradient['start']>) =>
  Array.isArray(point) ? { x: point[0], y: point[1] } : point;

/** The gradient as CSS; undefined for a diagonal one, whose angle depends on the size of its box. */
export function cssGradient({ colors, locations, start, end }: Gradient) {
  const from = pointOf(start ?? { x: 0.5, y: 0 });
  const to = pointOf(end ?? { x: 0.5, y: 1 });
  if (from.x !== to.x && from.y !== to.y) return;

  const axis = from.x === to.x ? 'y' : 'x';
  const isBackward = from[axis] > to[axis];
  const stops = colors.map((color, at) => {
    const along = from[axis] + (locations?.[at] ?? at / (colors.length - 1)) * (to[axis] - from[axis]);
    return `${String(color)} ${100 * (isBackward ? 1 - along : along)}%`;
  });
  return `linear-gradient(to ${SIDES[axis][isBackward ? 1 : 0]}, ${stops.join(', ')})`;
}
