export type Ring = {
  size: number;
  strokeWidth: number;
  trailStrokeWidth: number;
  /** The way in which it empties. */
  rotation: 'clockwise' | 'counterclockwise';
};

/** Begins at the top and ends there. */
export function ringPath({ size, strokeWidth, trailStrokeWidth, rotation }: Ring) {
  const width = Math.max(strokeWidth, trailStrokeWidth);
  const radius = (size - width) / 2;
  // What is left of the arc lies opposite to the way in which it empties.
  const sweep = rotation === 'counterclockwise' ? 1 : 0;
  const half = (height: number) => `a ${radius},${radius} 0 1,${sweep} 0,${height}`;
  return {
    path: `M ${size / 2},${width / 2} ${half(2 * radius)} ${half(-2 * radius)}`,
    pathLength: 2 * Math.PI * radius,
  };
}

/** Each colour holds from its time, in seconds that remain, down to the next one's. */
export function colorAt(remaining: number, colors: readonly string[], times: readonly number[]): string {
  const band = times.findIndex((time, at) => time >= remaining && remaining >= (times[at + 1] ?? Infinity));
  return colors[Math.max(band, 0)] ?? '';
}
