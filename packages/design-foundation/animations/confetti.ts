import { documentOf, fill, moving, path, shapeLayer, still } from './lottieParts';

const SIZE = 500;
const END = 75;
const COUNT = 44;
const FALL = { i: { x: [0.4], y: [1] }, o: { x: [0.2], y: [0.6] } };
const COLORS = [
  [0.95, 0.34, 0, 1],
  [0.18, 0.67, 0.45, 1],
  [1, 0.79, 0.24, 1],
  [0.31, 0.44, 0.93, 1],
  [0.89, 0.34, 0.56, 1],
];

const strip = path(
  [
    [-9, -5],
    [9, -5],
    [9, 5],
    [-9, 5],
  ],
  undefined,
  undefined,
  true,
);

/** Spreads values evenly, without a visible pattern. */
const spread = (index: number, step: number) => (index * step) % 1;

/** Confetti that bursts from the centre and falls. */
export const CONFETTI = documentOf('confetti', 30, END, SIZE, {
  layers: Array.from({ length: COUNT }, (_, index) => {
    const x = SIZE * (spread(index, 0.618) * 1.3 - 0.15);
    const y = SIZE * (0.05 + spread(index, 0.414) * 0.45);
    const start = Math.round(spread(index, 0.732) * 8);
    return shapeLayer(
      `paper ${index}`,
      {
        p: moving(
          FALL,
          [start, [SIZE / 2, SIZE * 0.55, 0]],
          [start + 20, [x, y, 0]],
          [END, [x + 20, y + SIZE * 0.6, 0]],
        ),
        r: moving(FALL, [start, [0]], [END, [360 + spread(index, 0.5) * 900]]),
        o: moving(FALL, [start, [100]], [END - 18, [100]], [END, [0]]),
        s: still([100 - (index % 3) * 20, 100, 100]),
      },
      [start, END],
      [strip, fill(COLORS[index % COLORS.length] ?? [0, 0, 0, 1])],
    );
  }),
});
