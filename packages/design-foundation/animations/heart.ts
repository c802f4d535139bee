import { BURST } from './heartBurst';
import {
  disc,
  documentOf,
  fill,
  gliding,
  layerOf,
  moving,
  path,
  rgb,
  shapeLayer,
  still,
  stroke,
} from './lottieParts';

type Paint = { fill?: string; fillOpacity?: number; stroke: string };

/** A heart at rest, as an icon on a square of `size` draws it with a line of `width`, in colours like "#ff0000". */
export type HeartLook = { size: number; width: number; full: Paint; empty: Paint; ground?: string };

const SIZE = 440;
/** The size of the view that plays it, in points, at which a heart is as large as its icon. */
export const HEART_VIEW = 45;
const POINT = SIZE / HEART_VIEW;
const HEARTS = 360;
const CENTRE = still([SIZE / 2, SIZE / 2, 0]);
const EASE = { i: { x: [0.2], y: [1] }, o: { x: [0.6], y: [0] } };

const BLUE = [0.176, 0.2, 0.816, 1];
const VIOLET = [0.494, 0.141, 0.886, 1];
const AMBER = [0.886, 0.537, 0.141, 1];
const ORANGE = [0.922, 0.384, 0.082, 1];

/** The icons' line, on a square of 24 around the centre. */
const OUTLINE = path(
  [
    [0, 8.5],
    [-9, -2.9],
    [-4.3, -7.8],
    [0, -5.1],
    [4.3, -7.8],
    [9, -2.9],
  ],
  [
    [5.7, -4.1],
    [0, 3.9],
    [-2.5, 0],
    [-0.9, -1.7],
    [-1.8, 0],
    [0, -2.8],
  ],
  [
    [-5.7, -4.1],
    [0, -2.8],
    [1.8, 0],
    [0.9, -1.7],
    [2.5, 0],
    [0, 3.9],
  ],
  true,
);

const scale = (percent: number) => [percent, percent, 100];

const heart = (name: string, color: number[], start: number, from: number, to: number, frames: number) =>
  shapeLayer(
    name,
    {
      p: from > to ? still([HEARTS / 2, HEARTS / 2, 0]) : CENTRE,
      s: moving(EASE, [start, scale(from)], [start + frames, scale(to)]),
    },
    [start, start + 30],
    [OUTLINE, stroke(color, 2), fill(color)],
  );
const growing = (name: string, color: number[], start: number) => heart(name, color, start, 0, 950, 25);
const shrinking = (name: string, color: number[], start: number) => heart(name, color, start, 950, 0, 29);

const MARK_END = 56;
const UNMARK_END = 61;

/** What moves from one state's icon to the other's, and ends on it to the point. */
export function heartAnimations({ size, width, full, empty, ground }: HeartLook) {
  const enlarged = (size / 24) * POINT;
  const icon = (name: string, paint: Paint, end: number, ...sizes: [frame: number, percent: number][]) =>
    shapeLayer(
      name,
      {
        p: CENTRE,
        s: gliding(...sizes.map(([frame, percent]) => [frame, scale(percent * enlarged)] as const)),
      },
      [0, end],
      [
        OUTLINE,
        stroke(rgb(paint.stroke), (width * POINT) / enlarged),
        ...(paint.fill ? [fill(rgb(paint.fill), paint.fillOpacity)] : []),
      ],
    );
  const under = (end: number) =>
    ground ? [shapeLayer('G', { p: CENTRE }, [0, end], [disc(32 * POINT), fill(rgb(ground))])] : [];

  /** Coloured hearts grow out of the outlined one, and a full heart remains. */
  const mark = documentOf('L', 60, MARK_END, SIZE, {
    assets: [BURST],
    layers: [
      icon('F', full, MARK_END, [16, 0], [40, 110], [47, 100]),
      growing('4', ORANGE, 12),
      growing('3', AMBER, 8),
      growing('2', VIOLET, 4),
      growing('1', BLUE, 0),
      layerOf(
        2,
        'B',
        {
          p: still([SIZE / 2 - 9, SIZE / 2, 0]),
          a: still([BURST.w / 2, BURST.h / 2, 0]),
          s: gliding([0, scale(0)], [20, scale(171)], [40, scale(235)]),
          o: gliding([0, [100]], [23, [69]], [40, [0]]),
        },
        [0, MARK_END],
        { refId: BURST.id },
      ),
      icon('E', empty, MARK_END, [7, 100], [16, 90]),
      ...under(MARK_END),
    ],
  });

  /** The full heart disappears, the coloured ones shrink into the centre, and the outlined heart returns. */
  const unmark = documentOf('U', 60, UNMARK_END, SIZE, {
    assets: [
      {
        id: 'hearts',
        layers: [
          shrinking('1', BLUE, 4),
          shrinking('2', VIOLET, 8),
          shrinking('3', AMBER, 12),
          shrinking('4', ORANGE, 16),
        ],
      },
    ],
    layers: [
      icon('F', full, UNMARK_END, [0, 100], [16, 0]),
      layerOf(0, 'P', { p: CENTRE, a: still([HEARTS / 2, HEARTS / 2, 0]) }, [0, UNMARK_END], {
        refId: 'hearts',
        w: HEARTS,
        h: HEARTS,
      }),
      icon('E', empty, UNMARK_END, [16, 0], [35, 110], [43, 100]),
      ...under(UNMARK_END),
    ],
  });
  return { mark, unmark };
}
