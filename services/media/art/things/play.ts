import { box, darker, lighter, line, oval, type Painter, path, place } from '../paint.ts';

export function teddy(paint: Painter) {
  const { accent, main } = paint.palette;
  const fur = '#c58f5c';
  const soft = paint.ball(fur);
  return (
    paint.shadow(4, 3, 96) +
    [-1, 1]
      .map(side => oval(side * 34, -192, 20, 20, soft) + oval(side * 34, -190, 11, 11, '#e9c59a'))
      .join('') +
    [-1, 1].map(side => place(oval(0, -26, 18, 36, soft), side * 54, -58, 1, side * -34)).join('') +
    oval(0, -60, 56, 58, soft) +
    oval(0, -54, 36, 38, '#e9c59a') +
    [-1, 1]
      .map(side => oval(side * 44, -20, 27, 24, soft) + oval(side * 46, -19, 15, 13, '#e9c59a'))
      .join('') +
    oval(0, -148, 54, 48, soft) +
    oval(0, -132, 25, 20, '#efd2ac') +
    oval(0, -142, 9, 6.4, '#3a2620') +
    line('M0 -136V-128M-9 -125Q0 -118 9 -125', '#3a2620', 2.6) +
    [-1, 1]
      .map(
        side => oval(side * 22, -154, 5, 5.6, '#2b1c18') + oval(side * 22 - 1.6, -156, 1.6, 1.6, '#ffffff'),
      )
      .join('') +
    path('M0 -102L-30 -116L-30 -86ZM0 -102L30 -116L30 -86Z', paint.face(main === fur ? accent : main)) +
    oval(0, -102, 8, 8, accent)
  );
}

export function blocks(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const ring = (at: number, half: number, color: string) =>
    box(-half, -38 - at * 25, half * 2, 25, paint.round(color), 12.5) +
    line(`M${-half + 16} ${-32 - at * 25}H${-half * 0.3}`, '#ffffff', 3, 'opacity=".4"');
  const cube = (x: number, color: string, letter: string) =>
    box(x - 27, -54, 54, 54, paint.face(color), 7) +
    box(x - 20, -47, 40, 40, lighter(color, 0.55), 5) +
    `<text x="${x}" y="-17" font-family="Verdana,sans-serif" font-weight="700" font-size="28" text-anchor="middle" fill="${darker(color, 0.25)}">${letter}</text>`;
  return (
    paint.shadow(4, 3, 126) +
    place(
      box(-70, -13, 140, 13, paint.face('#d6a76f'), 6) +
        [main, second, accent, green, lighter(main, 0.3)]
          .map((color, at) => ring(at, 64 - at * 9, color))
          .join('') +
        oval(0, -150, 15, 15, paint.ball(accent)),
      -40,
      0,
    ) +
    cube(70, accent, 'a') +
    place(cube(0, lighter(green, 0.1), 'k'), 66, -54, 0.94, 7)
  );
}

export function car(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const wheel = (x: number) =>
    oval(x, -24, 25, 25, paint.ball('#8a5a3a')) +
    oval(x, -24, 13, 13, '#e9c79a') +
    oval(x, -24, 4, 4, '#6b4229');
  return (
    paint.shadow(4, 3, 128) +
    path(
      'M-116 -28Q-120 -72 -92 -78L-62 -82Q-50 -126 -20 -128L34 -128Q60 -126 72 -82Q112 -78 116 -54L116 -28Q0 -16 -116 -28Z',
      paint.face(main),
    ) +
    path(
      'M-46 -84Q-38 -112 -18 -113L4 -113L4 -84ZM16 -113L32 -113Q48 -112 54 -84L16 -84Z',
      lighter(second, 0.66),
    ) +
    line('M-112 -52H112', lighter(accent, 0.2), 7) +
    oval(108, -62, 7, 8, '#ffe39a') +
    wheel(-66) +
    wheel(66) +
    box(-34, -146, 66, 16, paint.face('#d6a76f'), 5)
  );
}

export function yoga(paint: Painter) {
  const { main, accent, leaf: green } = paint.palette;
  return (
    paint.shadow(6, 4, 132) +
    path('M-128 -2L-84 -26L112 -26L134 -2Z', paint.face(lighter(main, 0.15))) +
    box(-122, -44, 150, 42, paint.round(main).replace('url', 'url'), 21) +
    box(
      -122,
      -44,
      150,
      42,
      paint.linear([
        [0, '#ffffff', 0.36],
        [1, '#1e0f14', 0.36],
      ]),
      21,
    ) +
    oval(28, -23, 14, 21, lighter(main, 0.3)) +
    line('M28 -36C37 -36 38 -11 28 -11C21 -11 21 -28 28 -28', darker(main, 0.3), 2.6) +
    box(-90, -44, 9, 42, accent, 3) +
    box(-18, -44, 9, 42, accent, 3) +
    path(
      paint.vessel([
        [13, 138],
        [13, 122],
        [30, 108],
        [32, 20],
        [27, 0],
      ]),
      paint.round(lighter(green, 0.2)),
      'transform="translate(84 -8)"',
    ) +
    box(70, -158, 28, 18, paint.round('#3c3438'), 5) +
    box(60, -92, 48, 34, '#ffffff', 4, 'opacity=".3"')
  );
}

export function camera(paint: Painter) {
  const { main, accent } = paint.palette;
  return (
    paint.shadow(6, 2, 122) +
    line('M-94 -112C-134 -40 -124 -6 -70 6', darker(main, 0.3), 9) +
    path('M-40 -136L-28 -158L28 -158L40 -136Z', paint.face('#d9d2c8')) +
    box(-98, -138, 196, 134, paint.face('#3a3338'), 14) +
    box(-98, -140, 196, 32, paint.face('#e3dcd2'), 12) +
    box(-98, -100, 196, 60, paint.face(main)) +
    oval(0, -68, 56, 56, paint.ball('#4a4248')) +
    oval(0, -68, 44, 44, '#1e1a20') +
    oval(
      0,
      -68,
      32,
      32,
      paint.radial(
        [
          [0, '#8fb7d9'],
          [0.5, '#3b4c78'],
          [1, '#161522'],
        ],
        [0.36, 0.32],
        0.8,
      ),
    ) +
    oval(-12, -80, 9, 6, '#ffffff', 'opacity=".75"') +
    oval(68, -124, 10, 6, paint.ball(accent)) +
    box(-82, -132, 34, 16, '#27222a', 4)
  );
}
