export type Ring = {
  size: number;
  strokeWidth: number;
  trailStrokeWidth: number;
  /** The direction in which the ring empties. */
  rotation: 'clockwise' | 'counterclockwise';
};

/** A circle that begins and ends at the top. */
export function ringPath({ size, strokeWidth, trailStrokeWidth, rotation }: Ring) {
  const width = Math.max(strokeWidth, trailStrokeWidth);
  const radius = (size - width) / 2;
  // The path runs against the direction in which the ring empties.
  const sweep = rotation === 'counterclockwise' ? 1 : 0;
  const half = (height: number) => `a ${radius},${radius} 0 1,${sweep} 0,${height}`;
  return {
    path: `M ${size / 2},${width / 2} ${half(2 * radius)} ${half(-2 * radius)}`,
    pathLength: 2 * Math.PI * radius,
  };
}

/** The colour for the remaining seconds: each one applies from its time down to the next one's. */
export function colorAt(remaining: number, colors: readonly string[], times: readonly number[]): string {
  const band = times.findIndex((time, at) => time >= remaining && remaining >= (times[at + 1] ?? Infinity));
  return colors[Math.max(band, 0)] ?? '';
}
