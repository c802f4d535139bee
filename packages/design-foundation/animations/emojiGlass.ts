import { disc, documentOf, fill, layerOf, moving, path, shapeLayer, still, stroke } from './lottieParts';

const END = 90;
const SPAN = [0, END];
const EASE = { i: { x: [0.3], y: [1] }, o: { x: [0.4], y: [0] } };
const CENTRE = still([250, 250, 0]);
const YELLOW = [1, 0.8, 0.25, 1];
const INK = [0.17, 0.13, 0.13, 1];
const SHINE = [1, 1, 1, 0.9];

const lens = (name: string, x: number) =>
  shapeLayer(
    name,
    { p: moving(EASE, [0, [250 + x, -60, 0]], [26, [250 + x, 226, 0]], [34, [250 + x, 214, 0]]) },
    SPAN,
    [disc(124), fill(INK)],
  );

const bridge = shapeLayer(
  'bridge',
  { p: moving(EASE, [0, [250, -72, 0]], [26, [250, 214, 0]], [34, [250, 202, 0]]) },
  SPAN,
  [
    path([
      [-40, 0],
      [40, 0],
    ]),
    stroke(INK, 16),
  ],
);

const mouth = layerOf(4, 'mouth', { p: CENTRE }, SPAN, {
  shapes: [
    {
      ty: 'gr',
      it: [
        path(
          [
            [-78, 78],
            [78, 78],
          ],
          [
            [0, 0],
            [-40, 62],
          ],
          [
            [40, 62],
            [0, 0],
          ],
        ),
        { ty: 'tm', s: still(0), e: moving(EASE, [34, [0]], [62, [100]]), o: still(0), m: 1 },
        stroke(INK, 18),
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});

const face = shapeLayer(
  'face',
  { p: CENTRE, s: moving(EASE, [0, [0, 0, 100]], [14, [106, 106, 100]], [20, [100, 100, 100]]) },
  SPAN,
  [disc(400), fill(YELLOW)],
);

const glint = shapeLayer('glint', { p: CENTRE, o: moving(EASE, [62, [0]], [70, [100]], [84, [0]]) }, SPAN, [
  disc(26, [-92, -58]),
  fill(SHINE),
]);

/** A face puts its dark glasses on, and smiles. */
export const EMOJI_GLASS = documentOf('emoji-glass', 30, END, 500, {
  layers: [glint, bridge, lens('left lens', -74), lens('right lens', 74), mouth, face],
});
