/** The building blocks of the apps' own animations. */
export type Vector = readonly number[];
type Frame = readonly [time: number, value: Vector];

export const still = (value: number | Vector | object) => ({ a: 0, k: value });

const LINEAR = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
export const moving = (easing: typeof LINEAR, ...frames: Frame[]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, ...easing })),
});
export const gliding = (...frames: Frame[]) => moving(LINEAR, ...frames);

type Place = { o?: object; r?: object; p?: object; a?: object; s?: object };

/** A layer that shows from frame `ip` to `op`; it doesn't move unless `place` is animated. */
export const layerOf = (ty: number, nm: string, place: Place, [ip, op]: Vector, content: object) => ({
  ddd: 0,
  ty,
  nm,
  sr: 1,
  ks: {
    o: still(100),
    r: still(0),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
    ...place,
  },
  ao: 0,
  ip,
  op,
  st: 0,
  bm: 0,
  ...content,
});

export const shapeLayer = (nm: string, place: Place, span: Vector, shapes: object[]) =>
  layerOf(4, nm, place, span, {
    shapes: [
      {
        ty: 'gr',
        it: [
          ...shapes,
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  });

export const path = (v: Vector[], i = v.map(() => [0, 0]), o = i, c = false) => ({
  ty: 'sh',
  ks: still({ v, i, o, c }),
});
export const disc = (size: number, at: Vector = [0, 0]) => ({
  ty: 'el',
  p: still(at),
  s: still([size, size]),
});

/** Converts a colour like "#ff0000". */
export const rgb = (hex: string): Vector =>
  [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16) / 255).concat(1);
export const fill = (color: Vector, opacity = 1) => ({
  ty: 'fl',
  c: still(color),
  o: still(opacity * 100),
  r: 1,
});
export const stroke = (color: Vector, width: number) => ({
  ty: 'st',
  c: still(color),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

export const documentOf = (
  nm: string,
  fr: number,
  op: number,
  size: number,
  content: { assets?: object[]; layers: object[] },
) => ({
  v: '4.8.0',
  nm,
  fr,
  ip: 0,
  op,
  w: size,
  h: size,
  ddd: 0,
  assets: [] as object[],
  markers: [],
  ...content,
});
