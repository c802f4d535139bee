type Vector = readonly number[];
type Frame = [time: number, value: Vector];

const SIZE = 1080;
const CENTRE = SIZE / 2;
const LAST_FRAME = 85;
const ORANGE = [0.945, 0.341, 0, 1];

const still = (value: number | Vector) => ({ a: 0, k: value });
const EASE = { i: { x: [0.2], y: [1] }, o: { x: [0.6], y: [0] } };
const moving = (...frames: Frame[]) => ({ a: 1, k: frames.map(([t, s]) => ({ t, s, ...EASE })) });

const path = (v: Vector[], i = v.map(() => [0, 0]), o = i, c = false) => ({
  ty: 'sh',
  ks: still({ v, i, o, c } as never),
});
const stroke = (width: number) => ({
  ty: 'st',
  c: still(ORANGE),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const draws = { ty: 'tm', s: moving([42, [100]], [62, [0]]), e: still(100), o: still(0), m: 1 };

const layer = (nm: string, shapes: object[], moves: object = {}) => ({
  ddd: 0,
  ty: 4,
  nm,
  sr: 1,
  ks: {
    o: still(100),
    r: still(0),
    p: still([CENTRE, CENTRE, 0]),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
    ...moves,
  },
  ao: 0,
  shapes: [
    {
      ty: 'gr',
      it: [
        ...shapes,
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
  ip: 0,
  op: LAST_FRAME,
  st: 0,
  bm: 0,
});

/** The host's mark: a stem with a round foot. */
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
  layer(name, [path([from, to]), stroke(62), draws], {
    p: moving([42, [SIZE * 1.4, CENTRE, 0]], [62, [CENTRE, CENTRE, 0]]),
  });

/** The way back to the host app: its mark drops in, and gives way to an arrow in a ring. */
export const BRENZO_NAVBAR = {
  v: '4.8.0',
  nm: 'F',
  fr: 30,
  ip: 0,
  op: LAST_FRAME,
  w: SIZE,
  h: SIZE,
  ddd: 0,
  assets: [],
  markers: [],
  layers: [
    layer('V', [mark, { ty: 'fl', c: still(ORANGE), o: still(100), r: 1 }], {
      p: moving(
        [5, [CENTRE, 0, 0]],
        [10, [CENTRE, CENTRE, 0]],
        [35, [CENTRE, CENTRE, 0]],
        [42, [CENTRE, SIZE, 0]],
      ),
      s: moving([5, [0, 0, 100]], [10, [1540, 1540, 100]], [35, [1540, 1540, 100]], [42, [0, 0, 100]]),
      o: moving([5, [0]], [10, [100]], [35, [100]], [42, [0]]),
    }),
    layer('C', [{ ty: 'el', p: still([0, 0]), s: still([852, 852]) }, stroke(100), draws]),
    arrowPart('T', [-7, -183], [-190, 0]),
    arrowPart('H', [192, 0], [-191, 0]),
    arrowPart('B', [-7, 183], [-190, 0]),
  ],
};
