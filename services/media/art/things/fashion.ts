import { box, darker, lighter, line, oval, type Painter, path, place } from '../paint.ts';

const hanger = line(
  'M0 -196C0 -210 14 -208 12 -198C10 -192 0 -192 0 -184L-58 -162M0 -184L58 -162',
  '#9a7850',
  4.5,
);

function shaded(paint: Painter, shape: string, fill: string) {
  return (
    path(shape, fill) +
    path(
      shape,
      paint.linear(
        [
          [0, '#ffffff', 0.26],
          [0.4, '#ffffff', 0],
          [1, '#1e0f14', 0.34],
        ],
        [0, 0],
        [1, 0.4],
      ),
    )
  );
}

const folds = (xs: readonly number[], top: number) =>
  xs
    .map(x => line(`M${x * 0.7} ${top}Q${x * 1.1} ${top / 2} ${x} -6`, '#1e0f14', 3, 'opacity=".16"'))
    .join('');

export function kurta(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const shape =
    'M-26 -178Q0 -166 26 -178L60 -160L94 -72L68 -62L52 -104L62 0Q0 10 -62 0L-52 -104L-68 -62L-94 -72L-60 -160Z';
  return (
    hanger +
    shaded(paint, shape, paint.cloth(main, lighter(second, 0.4))) +
    folds([-34, 8, 38], -108) +
    path('M-26 -178Q0 -166 26 -178L10 -112L-10 -112Z', paint.face(accent)) +
    line('M0 -166V-114', lighter(accent, 0.6), 2) +
    [-156, -142, -128].map(y => oval(0, y, 2.6, 2.6, '#fff3cf')).join('') +
    line('M-61 -10Q0 0 61 -10', accent, 7)
  );
}

export function dress(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const shape =
    'M-34 -176L-22 -176Q0 -148 22 -176L34 -176Q50 -140 34 -106Q66 -50 86 -4Q0 16 -86 -4Q-66 -50 -34 -106Q-50 -140 -34 -176Z';
  return (
    hanger +
    shaded(paint, shape, paint.cloth(lighter(main, 0.2), accent)) +
    folds([-56, -20, 18, 54], -100) +
    path('M-36 -112Q0 -100 36 -112L34 -98Q0 -88 -34 -98Z', paint.face(second)) +
    line('M-12 -98Q-22 -70 -18 -50M-8 -98Q-6 -72 -2 -54', second, 4)
  );
}

export function tee(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const shape =
    'M-32 -170Q0 -146 32 -170L66 -156L102 -104L74 -84L58 -102L60 -4Q0 6 -60 -4L-58 -102L-74 -84L-102 -104L-66 -156Z';
  return (
    hanger +
    shaded(paint, shape, paint.face(main)) +
    folds([-30, 30], -60) +
    line('M-32 -170Q0 -146 32 -170', darker(main, 0.25), 5) +
    oval(0, -94, 32, 32, lighter(accent, 0.2)) +
    path('M-32 -90Q-16 -112 0 -92T32 -90A32 32 0 0 1 -32 -90Z', lighter(second, 0.3)) +
    oval(10, -108, 8, 8, '#fff6dd')
  );
}

export function saree(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const fold = (y: number, width: number, color: string, print: boolean) =>
    place(
      box(
        -width,
        -30,
        width * 2,
        30,
        print ? paint.cloth(color, lighter(accent, 0.4)) : paint.face(color),
        14,
      ) +
        box(
          -width,
          -30,
          width * 2,
          30,
          paint.linear([
            [0, '#ffffff', 0.34],
            [0.5, '#ffffff', 0],
            [1, '#1e0f14', 0.4],
          ]),
          14,
        ) +
        line(`M${-width + 8} -7H${width - 8}`, '#e3b556', 3.4),
      0,
      y,
    );
  const drape = 'M-40 -122Q40 -134 76 -118Q92 -70 66 -46Q84 -20 74 2L22 4Q34 -24 16 -48Q-16 -80 -40 -122Z';
  return (
    paint.shadow(6, 3, 124) +
    fold(0, 108, second, false) +
    fold(-29, 104, main, true) +
    fold(-58, 106, lighter(accent, 0.1), false) +
    fold(-87, 102, main, true) +
    shaded(paint, drape, paint.cloth(main, '#e9c169')) +
    line('M76 -118Q92 -70 66 -46Q84 -20 74 2', '#e3b556', 8) +
    [26, 38, 50, 62].map(x => line(`M${x} 3v12`, '#e3b556', 2.4)).join('')
  );
}

export function scarf(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const left = 'M-30 -186Q-66 -150 -52 -96Q-72 -40 -58 0L-10 0Q-22 -46 -6 -96Q0 -150 10 -176Z';
  const right = 'M30 -186Q62 -146 46 -100Q66 -60 60 -22L16 -22Q10 -70 -2 -110Q-18 -150 -14 -178Z';
  const fringe = (x: number, y: number) =>
    Array.from({ length: 8 }, (_, at) => line(`M${x + at * 6} ${y}l-1 13`, accent, 2.4)).join('');
  return (
    shaded(paint, right, paint.cloth(second, lighter(main, 0.35))) +
    fringe(18, -22) +
    shaded(paint, left, paint.cloth(main, lighter(accent, 0.4))) +
    fringe(-56, 0) +
    path('M-34 -188Q0 -206 34 -188Q42 -164 12 -158Q-30 -158 -34 -188Z', paint.ball(main))
  );
}

export function tote(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const canvas = lighter(second, 0.55);
  return (
    paint.shadow(6, 2, 100) +
    line('M-36 -128C-40 -216 36 -216 34 -128', darker(canvas, 0.3), 10) +
    shaded(paint, 'M-78 -132Q0 -124 78 -132L86 -4Q0 6 -86 -4Z', paint.face(canvas)) +
    line('M-40 -124C-44 -202 44 -202 40 -124', main, 10) +
    oval(0, -62, 38, 38, main) +
    [-52, -26, 0, 26, 52]
      .map(turn =>
        place(
          `<path d="M0 0C8 -12 7 -28 0 -38C-7 -28 -8 -12 0 0Z" fill="${turn % 52 ? lighter(accent, 0.35) : lighter(green, 0.4)}"/>`,
          0,
          -46,
          1,
          turn,
        ),
      )
      .join('') +
    line('M0 -46V-32', lighter(green, 0.4), 3)
  );
}

export function shoes(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const one = (x: number, y: number, scale: number) =>
    place(
      path(
        'M-92 -4Q-96 -58 -78 -70Q-60 -54 -36 -58Q-12 -34 34 -30Q86 -28 92 -4Z',
        paint.cloth(main, lighter(accent, 0.35), 0),
      ) +
        path(
          'M-92 -4Q-96 -58 -78 -70Q-60 -54 -36 -58Q-12 -34 34 -30Q86 -28 92 -4Z',
          paint.linear([
            [0, '#ffffff', 0.3],
            [1, '#1e0f14', 0.36],
          ]),
        ) +
        path('M-78 -70Q-60 -54 -36 -58L-30 -50Q-60 -44 -80 -58Z', darker(second, 0.4)) +
        line('M-36 -58Q-12 -34 34 -30Q78 -28 90 -10', '#e3b556', 4) +
        box(-96, -8, 190, 10, '#c99a68', 5) +
        oval(48, -32, 9, 8, paint.ball(accent)),
      x,
      y,
      scale,
    );
  return paint.shadow(4, 3, 128) + one(26, -42, 0.82) + one(-12, 0, 1);
}

export function handbag(paint: Painter) {
  const { main, accent } = paint.palette;
  return (
    paint.shadow(6, 2, 112) +
    line('M-50 -104C-50 -190 50 -190 50 -104', darker(main, 0.34), 10) +
    line('M-50 -106C-48 -184 48 -184 50 -106', darker(main, 0.1), 5) +
    shaded(paint, 'M-82 -108Q0 -120 82 -108Q96 -50 92 -10Q0 6 -92 -10Q-96 -50 -82 -108Z', paint.face(main)) +
    shaded(
      paint,
      'M-84 -110Q0 -122 84 -110Q84 -66 54 -52Q0 -42 -54 -52Q-84 -66 -84 -110Z',
      paint.face(lighter(main, 0.14)),
    ) +
    line(
      'M-78 -104Q-76 -70 -50 -58Q0 -48 50 -58Q76 -70 78 -104',
      lighter(main, 0.5),
      1.6,
      'stroke-dasharray="5 4"',
    ) +
    box(-12, -62, 24, 20, paint.face('#e3b556'), 5) +
    oval(0, -50, 3.4, 3.4, '#7c5a20') +
    line('M60 -46v26', accent, 3) +
    [0, 1, 2, 3].map(at => line(`M60 -20l${at * 4 - 6} 18`, accent, 2.6)).join('')
  );
}
