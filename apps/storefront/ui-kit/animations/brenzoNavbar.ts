import {
  documentOf,
  fill,
  moving as move,
  path,
  shapeLayer,
  still,
  stroke,
  type Vector,
} from '@foundation/animations/lottieParts';

const SIZE = 1080;
const CENTRE = SIZE / 2;
const LAST_FRAME = 85;
const ORANGE = [0.945, 0.341, 0, 1];

const EASE = { i: { x: [0.2], y: [1] }, o: { x: [0.6], y: [0] } };
const moving = move.bind(null, EASE);

const draws = { ty: 'tm', s: moving([42, [100]], [62, [0]]), e: still(100), o: still(0), m: 1 };

const layer = (name: string, shapes: object[], moves: object = {}) =>
  shapeLayer(name, { p: still([CENTRE, CENTRE, 0]), ...moves }, [0, LAST_FRAME], shapes);

/** The host's logo: a stem with a round foot. */
const mark = path(
  [
    [-20, -23],
    [-13.5, -29],
    [-7, -23],
    [-7, -9.7],
    [0, -11],
    [20, 9],
    [0, 29],
    [-20, 9],
  ],
  [
    [0, 0],
    [-3.6, 0],
    [0, -3.3],
    [0, 0],
    [-2.4, 0],
    [0, -11],
    [11, 0],
    [0, 11],
  ],
  [
    [0, -3.3],
    [3.6, 0],
    [0, 0],
    [2.2, -0.8],
    [11, 0],
    [0, 11],
    [-11, 0],
    [0, 0],
  ],
  true,
);

const arrowPart = (name: string, from: Vector, to: Vector) =>
  layer(name, [path([from, to]), stroke(ORANGE, 62), draws], {
    p: moving([42, [SIZE * 1.4, CENTRE, 0]], [62, [CENTRE, CENTRE, 0]]),
  });

/**
 * The icon of the tab that returns to the host app: the host's logo drops in, and turns into an arrow in a
 * ring.
 */
export const BRENZO_NAVBAR = documentOf('F', 30, LAST_FRAME, SIZE, {
  layers: [
    layer('V', [mark, fill(ORANGE)], {
      p: moving(
        [5, [CENTRE, 0, 0]],
        [10, [CENTRE, CENTRE, 0]],
        [35, [CENTRE, CENTRE, 0]],
        [42, [CENTRE, SIZE, 0]],
      ),
      s: moving([5, [0, 0, 100]], [10, [1540, 1540, 100]], [35, [1540, 1540, 100]], [42, [0, 0, 100]]),
      o: moving([5, [0]], [10, [100]], [35, [100]], [42, [0]]),
    }),
    layer('C', [{ ty: 'el', p: still([0, 0]), s: still([852, 852]) }, stroke(ORANGE, 100), draws]),
    arrowPart('T', [-7, -183], [-190, 0]),
    arrowPart('H', [192, 0], [-191, 0]),
    arrowPart('B', [-7, 183], [-190, 0]),
  ],
});
