import { PICTURES } from './heartPictures';
import { documentOf, fill, gliding, layerOf, moving, path, shapeLayer, still, stroke } from './lottieParts';

const SIZE = 440;
const HEARTS = 360;
const CENTRE = still([SIZE / 2, SIZE / 2, 0]);
const EASE = { i: { x: [0.2], y: [1] }, o: { x: [0.6], y: [0] } };

const BLUE = [0.176, 0.2, 0.816, 1];
const VIOLET = [0.494, 0.141, 0.886, 1];
const AMBER = [0.886, 0.537, 0.141, 1];
const ORANGE = [0.922, 0.384, 0.082, 1];

const OUTLINE = path(
  [
    [0, 7.7],
    [-8.5, -3.1],
    [-3.9, -7.7],
    [0, -5.5],
    [3.9, -7.7],
    [8.5, -3.1],
  ],
  [
    [5.8, -4.3],
    [0, 3.7],
    [-2.6, 0],
    [-0.9, -1.4],
    [-1.6, 0],
    [0, -2.7],
  ],
  [
    [-5.8, -4.3],
    [0, -2.7],
    [1.6, 0],
    [0.9, -1.4],
    [2.6, 0],
    [0, 3.7],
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

const picture = (name: string, { id, w, h }: (typeof PICTURES)['burst'], end: number, moves: object) =>
  layerOf(2, name, { p: CENTRE, a: still([w / 2, h / 2, 0]), ...moves }, [0, end], { refId: id });

const MARK_END = 56;
const UNMARK_END = 61;

/** Coloured hearts grow out of the empty one, and a full one stays. */
export const MARK_HEART = documentOf('L', 60, MARK_END, SIZE, {
  assets: [PICTURES.full, PICTURES.burst, PICTURES.empty],
  layers: [
    picture('F', PICTURES.full, MARK_END, {
      s: gliding([16, scale(0)], [40, scale(110)], [47, scale(100)]),
    }),
    growing('4', ORANGE, 12),
    growing('3', AMBER, 8),
    growing('2', VIOLET, 4),
    growing('1', BLUE, 0),
    picture('B', PICTURES.burst, MARK_END, {
      p: still([SIZE / 2 - 9, SIZE / 2, 0]),
      s: gliding([0, scale(0)], [20, scale(171)], [40, scale(235)]),
      o: gliding([0, [100]], [23, [69]], [40, [0]]),
    }),
    picture('F', PICTURES.empty, MARK_END, { s: gliding([7, scale(100)], [16, scale(90)]) }),
  ],
});

/** The full heart goes, the coloured ones shrink into the centre, and the empty one is back. */
export const UNMARK_HEART = documentOf('U', 60, UNMARK_END, SIZE, {
  assets: [
    PICTURES.full,
    PICTURES.empty,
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
    picture('F', PICTURES.full, UNMARK_END, { s: gliding([0, scale(100)], [16, scale(0)]) }),
    layerOf(0, 'P', { p: CENTRE, a: still([HEARTS / 2, HEARTS / 2, 0]) }, [0, UNMARK_END], {
      refId: 'hearts',
      w: HEARTS,
      h: HEARTS,
    }),
    picture('F', PICTURES.empty, UNMARK_END, {
      s: gliding([16, scale(0)], [35, scale(110)], [43, scale(100)]),
    }),
  ],
});
