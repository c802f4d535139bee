import { chanceFor } from './art/paint.ts';

/** Small Lottie animations: an icon that pops up among flying pieces, or only the pieces. */

type Color = [number, number, number];

const ORANGE: Color = [0.95, 0.34, 0];
const GREEN: Color = [0.18, 0.62, 0.42];
const WHITE: Color = [1, 1, 1];
const PAPER: Color[] = [ORANGE, GREEN, [1, 0.8, 0.25], [0.25, 0.5, 0.88], [0.84, 0.3, 0.55]];
const FRAMES = 90;

const still = (value: number | number[]) => ({ a: 0, k: value });
const ease = { i: { x: [0.3], y: [1] }, o: { x: [0.3], y: [0] } };
const moving = (...frames: [time: number, value: number[]][]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, ...ease })),
});
const fill = (color: Color) => ({ ty: 'fl', c: still([...color, 1]), o: still(100), r: 1 });
const ellipse = (size: number) => ({ ty: 'el', p: still([0, 0]), s: still([size, size]) });
const rectangle = (width: number, height: number) => ({
  ty: 'rc',
  p: still([0, 0]),
  s: still([width, height]),
  r: still(2),
});
const group = (...items: object[]) => ({
  ty: 'gr',
  it: [
    ...items,
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

const layer = (index: number, shapes: object[], transform: object) => ({
  ddd: 0,
  ind: index,
  ty: 4,
  nm: String(index),
  sr: 1,
  ks: {
    o: still(100),
    r: still(0),
    p: still([250, 250, 0]),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
    ...transform,
  },
  ao: 0,
  shapes,
  ip: 0,
  op: FRAMES,
  st: 0,
  bm: 0,
});

/** A line between points; `bend` turns it into waves. */
function line(color: Color, width: number, points: number[][], bend = 0) {
  const turns = points.map((_, at) => [at % 2 ? -bend : bend, bend && 30]);
  const path = { c: false, v: points, i: turns.map(([x = 0, y = 0]) => [-x, -y]), o: turns };
  return group(
    { ty: 'sh', ks: { a: 0, k: path } },
    { ty: 'st', c: still([...color, 1]), o: still(100), w: still(width), lc: 2, lj: 2 },
  );
}

const tick = line(WHITE, 20, [
  [-52, 4],
  [-14, 42],
  [58, -36],
]);

const INK: Color = [0.16, 0.17, 0.25];

/** An arrow that leaves a box. */
const share = [
  layer(
    1,
    [
      line(INK, 34, [
        [0, 60],
        [0, -150],
      ]),
      line(INK, 34, [
        [-80, -75],
        [0, -155],
        [80, -75],
      ]),
    ],
    {
      p: moving(
        [0, [250, 250, 0]],
        [14, [250, 190, 0]],
        [30, [250, 250, 0]],
        [44, [250, 200, 0]],
        [60, [250, 250, 0]],
      ),
    },
  ),
  layer(
    2,
    [
      line(INK, 34, [
        [-90, -20],
        [-150, -20],
        [-150, 160],
        [150, 160],
        [150, -20],
        [90, -20],
      ]),
    ],
    {},
  ),
];

/** Steaming pots side by side. */
const steam = [ORANGE, GREEN, INK].flatMap((color, pot) => {
  const across = 250 + pot * 420;
  const later = pot * 10;
  return [
    ...[-90, 0, 90].map((x, at) => {
      const wave = [40, -20, -80].map(y => [x, y]);
      return layer(pot * 5 + at + 1, [line(color, 16, wave, 26)], {
        p: moving([later, [across, 230, 0]], [FRAMES - 1, [across, 150, 0]]),
        o: moving([later, [0]], [later + 20 + at * 8, [100]], [FRAMES - 1, [0]]),
      });
    }),
    layer(pot * 5 + 4, [group(rectangle(330, 26), fill(pot === 2 ? ORANGE : INK))], {
      p: still([across, 290, 0]),
    }),
    layer(pot * 5 + 5, [group(ellipse(300), fill(color))], {
      p: still([across, 300, 0]),
      s: still([100, 60, 100]),
    }),
  ];
});

const DRAWN: Record<string, object[]> = { share, steam };

const pop = (at: number) => ({
  s: moving([at, [0, 0, 100]], [at + 14, [114, 114, 100]], [at + 22, [100, 100, 100]]),
});

export function animation(name: string) {
  const nm = name.replace(/\.json$/, '');
  const document = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: 500,
    h: 500,
    nm,
    ddd: 0,
    assets: [],
    markers: [],
  };
  const drawn = DRAWN[nm.split('/').at(-1) ?? ''];
  if (drawn) return { ...document, w: drawn === steam ? 1340 : document.w, layers: drawn };

  const chance = chanceFor(name);
  const festive = /confett|celebrat|placed|success|unlock|party/i.test(name);
  const marked = !/confett/i.test(name);
  const pieces = Array.from({ length: festive ? 34 : 12 }, (_, at) => {
    const turn = chance() * Math.PI * 2;
    const reach = 150 + chance() * 110;
    const [x, y] = [250 + Math.cos(turn) * reach, 250 + Math.sin(turn) * reach];
    const color = PAPER[at % PAPER.length] as Color;
    return layer(at + 3, [group(at % 3 ? rectangle(25, 14) : ellipse(20), fill(color))], {
      p: moving([8, [250, 250, 0]], [42, [x, y - 30, 0]], [FRAMES, [x, y + 60, 0]]),
      r: moving([8, [0]], [FRAMES, [chance() * 720]]),
      s: moving([8, [0, 0, 100]], [18, [100, 100, 100]], [FRAMES - 2, [0, 0, 100]]),
    });
  });
  return {
    ...document,
    layers: [
      ...(marked
        ? [layer(1, [tick], pop(14)), layer(2, [group(ellipse(190), fill(festive ? GREEN : ORANGE))], pop(4))]
        : []),
      ...pieces,
    ],
  };
}
