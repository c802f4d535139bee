import { box, darker, leaf, lighter, line, oval, type Painter, path, place } from '../paint.ts';

const CRUST = '#c98a4b';
const CHOCOLATE = '#5a3324';
const CREAM = '#fff3df';

const board = (paint: Painter, half = 128) =>
  paint.shadow(4, 6, half + 8, 24) +
  oval(0, 3, half, 25, darker('#b07a4a', 0.3)) +
  oval(0, -4, half, 25, paint.face('#c8935c')) +
  [0.4, 0.62, 0.84]
    .map(
      size =>
        `<ellipse cx="-10" cy="-4" rx="${half * size}" ry="${25 * size}" fill="none" stroke="#a2713f" stroke-width="1.2" opacity=".5"/>`,
    )
    .join('');

function stand(paint: Painter) {
  const { second } = paint.palette;
  return (
    paint.shadow(6, 2, 88) +
    path(
      paint.vessel([
        [16, 44],
        [11, 24],
        [26, 8],
        [48, 0],
      ]),
      paint.round(lighter(second, 0.5)),
    ) +
    oval(0, -42, 118, 21, darker(lighter(second, 0.4), 0.2)) +
    oval(0, -48, 118, 21, paint.face(lighter(second, 0.55)))
  );
}

export function cake(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const layer = (half: number, top: number, bottom: number, color: string) =>
    path(
      paint.vessel([
        [half, top],
        [half, (top + bottom) / 2],
        [half, bottom],
      ]),
      paint.round(color),
    ) +
    oval(0, -bottom, half, half * 0.17, darker(color, 0.1)) +
    oval(0, -top, half, half * 0.17, lighter(color, 0.35));
  const drips = `M-78 -158Q0 -142 78 -158L78 -${136}Q70 -126 64 -138T46 -128T26 -118T6 -134T-16 -116T-38 -130T-58 -122T-78 -140Z`;
  const berries = [-50, -26, 0, 26, 50]
    .map(
      (x, at) =>
        oval(x, -166 - (at % 2) * 8, 13, 13, paint.ball(at % 2 ? '#7b2d4a' : '#d8414e')) +
        oval(x - 4, -171 - (at % 2) * 8, 3, 2, '#ffffff', 'opacity=".7"'),
    )
    .join('');
  return (
    stand(paint) +
    layer(80, 100, 52, lighter(main, 0.5)) +
    layer(78, 158, 100, CREAM) +
    path(drips, paint.round(second === main ? CHOCOLATE : main)) +
    oval(0, -158, 78, 13, paint.face(lighter(main, 0.12))) +
    berries +
    [-62, -32, 0, 32, 62].map(x => oval(x, -56, 9, 7, paint.ball(lighter(accent, 0.45)))).join('') +
    place(leaf(24, 7, paint.palette.leaf), 12, -170, 1, 38)
  );
}

export function cupcakes(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const one = (x: number, scale: number, frosting: string) =>
    place(
      path('M-42 -52L42 -52L30 0L-30 0Z', paint.round(lighter(accent, 0.2))) +
        [-26, -13, 0, 13, 26]
          .map(at => line(`M${at * 1.4} -50L${at} -3`, darker(accent, 0.3), 1.6, 'opacity=".5"'))
          .join('') +
        path(
          'M-50 -50C-62 -74 -34 -84 -30 -84C-36 -104 -12 -110 -6 -112C-6 -124 8 -134 10 -136C12 -122 24 -116 24 -108C40 -104 38 -90 34 -84C58 -80 58 -60 48 -50Q0 -38 -50 -50Z',
          paint.ball(frosting),
        ) +
        line('M-40 -66Q0 -50 42 -66M-26 -90Q2 -78 28 -92', lighter(frosting, 0.6), 3, 'opacity=".7"') +
        oval(6, -138, 9, 9, paint.ball('#c92f45')) +
        [-30, -12, 10, 28]
          .map((at, n) =>
            place(box(-4, -1.5, 8, 3, n % 2 ? accent : '#ffd35c', 1.5), at, -74 - (n % 2) * 16, 1, n * 50),
          )
          .join(''),
      x,
      -6,
      scale,
    );
  return (
    board(paint) +
    one(-62, 0.86, lighter(second, 0.45)) +
    one(64, 0.86, lighter(main, 0.35)) +
    one(2, 1.06, lighter(main, 0.6))
  );
}

export function cookies(paint: Painter) {
  const tilt = 0.36;
  const cookie = (x: number, y: number) => {
    const chips = Array.from({ length: 8 }, (_, at) => {
      const turn = at * 0.9 + paint.chance();
      const reach = 10 + paint.chance() * 26;
      return oval(Math.cos(turn) * reach, Math.sin(turn) * reach * tilt, 5.5, 3.6, CHOCOLATE);
    }).join('');
    return place(
      oval(0, 8, 50, 50 * tilt, darker(CRUST, 0.35)) + oval(0, 0, 50, 50 * tilt, paint.ball(CRUST)) + chips,
      x,
      y,
    );
  };
  return (
    board(paint) +
    [0, 1, 2, 3, 4].map(at => cookie(-36 + (at % 2) * 5, -20 - at * 16)).join('') +
    cookie(58, -14) +
    place(
      oval(0, 0, 50, 46, darker(CRUST, 0.3)) +
        oval(-5, -1, 49, 46, paint.ball(CRUST)) +
        [
          [-24, -16],
          [6, -24],
          [16, 4],
          [-12, 14],
          [-30, 6],
          [-4, -4],
        ]
          .map(([x = 0, y = 0]) => oval(x, y, 6.5, 5.5, CHOCOLATE))
          .join(''),
      66,
      -62,
      1,
      16,
    )
  );
}

export function sweets(paint: Painter) {
  const { accent } = paint.palette;
  const ball = (x: number, y: number) =>
    oval(x, y, 27, 26, paint.ball('#e8a13a')) +
    Array.from({ length: 5 }, () =>
      oval(
        x + (paint.chance() - 0.5) * 34,
        y + (paint.chance() - 0.5) * 32,
        2,
        1.4,
        paint.chance() > 0.5 ? '#7da453' : '#fff0cf',
      ),
    ).join('') +
    place(path('M0 -6L6 0L0 6L-6 0Z', '#eef1f4', 'opacity=".9"'), x - 3, y - 12);
  return (
    paint.shadow(6, 4, 120) +
    path(
      paint.vessel([
        [112, 34],
        [98, 14],
        [44, 4],
        [44, 0],
      ]),
      paint.round('#c9973f'),
    ) +
    oval(0, -34, 112, 19, '#f0cf82') +
    oval(0, -33, 102, 15, '#b07f2f') +
    [-72, -24, 24, 72].map(x => ball(x, -50)).join('') +
    [-48, 0, 48].map(x => ball(x, -86)).join('') +
    [-24, 24].map(x => ball(x, -122)).join('') +
    ball(0, -157) +
    [-96, 96]
      .map(x =>
        place(
          Array.from({ length: 6 }, (_, at) =>
            place(leaf(17, 6, at % 2 ? accent : lighter(accent, 0.3), false), 0, 0, 1, at * 60),
          ).join('') + oval(0, 0, 4, 4, '#ffd35c'),
          x,
          -14,
        ),
      )
      .join('')
  );
}

export function jar(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const one = (x: number, scale: number, filling: string, cap: string) => {
    const bits = Array.from({ length: 16 }, () =>
      oval(
        (paint.chance() - 0.5) * 84,
        -14 - paint.chance() * 96,
        9,
        6.5,
        paint.chance() > 0.4 ? lighter(filling, 0.3) : darker(filling, 0.2),
        'opacity=".75"',
      ),
    ).join('');
    return place(
      path(
        paint.vessel([
          [40, 138],
          [54, 122],
          [56, 96],
          [56, 10],
          [48, 0],
        ]),
        paint.round(filling),
      ) +
        bits +
        path(
          paint.vessel([
            [40, 138],
            [54, 122],
            [56, 96],
            [56, 10],
            [48, 0],
          ]),
          paint.linear(
            [
              [0, '#ffffff', 0.34],
              [0.16, '#ffffff', 0.06],
              [0.8, '#1e0f14', 0.06],
              [1, '#1e0f14', 0.36],
            ],
            [0, 0],
            [1, 0],
          ),
        ) +
        box(-45, -94, 90, 56, '#fff8ea', 4) +
        box(-40, -89, 80, 46, 'none', 3, `stroke="${cap}" stroke-width="1.6"`) +
        line('M-22 -74H22M-28 -63H28M-14 -53H14', darker(cap, 0.3), 2.6) +
        path('M-52 -142Q0 -132 52 -142L46 -166Q0 -176 -46 -166Z', paint.cloth(lighter(cap, 0.45), cap)) +
        path(
          'M-52 -142Q0 -132 52 -142L46 -166Q0 -176 -46 -166Z',
          paint.linear([
            [0, '#ffffff', 0.3],
            [1, '#1e0f14', 0.22],
          ]),
        ) +
        line('M-46 -143Q0 -134 46 -143', '#c7a064', 4),
      x,
      0,
      scale,
    );
  };
  return (
    paint.shadow(8, 3, 126) +
    one(62, 0.78, '#d99a2b', second) +
    one(-34, 1.06, '#b5482a', accent === main ? second : main)
  );
}

export function chocolates(paint: Painter) {
  const { main, accent } = paint.palette;
  const pieces = Array.from({ length: 9 }, (_, at) => {
    const [x, y] = [-52 + (at % 3) * 52, -116 + Math.floor(at / 3) * 46];
    const color = [CHOCOLATE, '#8a5434', '#efdcc0'][Math.floor(paint.chance() * 3)] as string;
    const top =
      at % 2 ? oval(x, y, 17, 14, paint.ball(color)) : box(x - 17, y - 14, 34, 28, paint.ball(color), 7);
    return (
      box(x - 23, y - 20, 46, 40, darker('#f2e3cc', 0.14), 6) +
      top +
      line(`M${x - 9} ${y - 4}Q${x} ${y + 5} ${x + 9} ${y - 4}`, at % 3 ? lighter(color, 0.5) : accent, 2)
    );
  }).join('');
  return (
    paint.shadow(6, 2, 118) +
    box(-92, -150, 184, 152, paint.face(main), 12) +
    box(-82, -142, 164, 138, '#f7ead6', 8) +
    pieces +
    line('M-92 -40L-60 2M60 -150L92 -112', lighter(accent, 0.3), 9, 'opacity=".9"')
  );
}

export function bread(paint: Painter) {
  const crumb = '#e6b06c';
  return (
    board(paint, 132) +
    path('M-112 -14C-126 -74 -80 -112 -6 -112C74 -112 124 -74 108 -14Q0 4 -112 -14Z', paint.ball(crumb)) +
    [-70, -28, 14, 56]
      .map(
        x =>
          line(`M${x} -92Q${x + 22} -62 ${x + 8} -34`, '#fff0d2', 9, 'opacity=".9"') +
          line(`M${x + 5} -90Q${x + 27} -62 ${x + 13} -36`, '#a8672f', 3, 'opacity=".7"'),
      )
      .join('') +
    [-1, 0, 1]
      .map(at =>
        place(
          line('M0 0V-74', '#c99a4a', 2.4) +
            Array.from({ length: 7 }, (_, n) =>
              place(leaf(13, 4.5, '#dcb05a', false), 0, -34 - n * 6, 1, n % 2 ? 36 : -36),
            ).join(''),
          98 + at * 6,
          -4,
          1,
          30 + at * 16,
        ),
      )
      .join('')
  );
}

export function coffee(paint: Painter) {
  const { main, second } = paint.palette;
  return (
    paint.shadow(6, 2, 118) +
    path('M-78 0L-84 -150Q-80 -158 -70 -158L10 -158Q20 -158 22 -150L18 0Z', paint.round(main)) +
    path('M-84 -150L-80 -176L18 -176L22 -150Z', paint.face(darker(main, 0.14))) +
    box(-62, -122, 62, 78, '#fff7e8', 4) +
    oval(-31, -94, 15, 15, second) +
    line('M-37 -103Q-25 -94 -37 -85', '#fff7e8', 2.6) +
    line('M-50 -66H-12M-42 -56H-20', darker(main, 0.35), 2.6) +
    Array.from({ length: 16 }, (_, at) => {
      const [x, y] = [30 + (at % 6) * 13 + paint.chance() * 6, -3 - Math.floor(at / 6) * 9];
      return place(
        oval(0, 0, 8.5, 6, paint.ball('#6b3f28')) + line('M-6 0Q0 2 6 -1', '#3a2016', 1.6),
        x,
        y,
        1,
        paint.chance() * 90 - 45,
      );
    }).join('')
  );
}

export function tea(paint: Painter) {
  const { main, leaf: green, second } = paint.palette;
  return (
    paint.shadow(6, 2, 120) +
    path(
      paint.vessel([
        [50, 160],
        [52, 130],
        [52, 20],
        [48, 0],
      ]),
      paint.round(main),
    ) +
    oval(0, -160, 52, 9, lighter(main, 0.35)) +
    oval(0, -166, 46, 8, paint.face(lighter(second, 0.2))) +
    box(-46, -120, 92, 74, lighter(second, 0.62), 2, 'opacity=".95"') +
    [-34, 0, 34].map(turn => place(leaf(38, 10, green), 0, -66, 1, turn)).join('') +
    line('M-24 -56H24', darker(main, 0.3), 2.4) +
    path(
      paint
        .vessel([
          [34, 40],
          [30, 18],
          [16, 0],
        ])
        .replaceAll(/^/g, ''),
      paint.round('#fbf1e2'),
      'transform="translate(92 0)"',
    ) +
    oval(92, -40, 34, 7, '#ffffff') +
    oval(92, -39, 29, 5, '#c07a2e')
  );
}
