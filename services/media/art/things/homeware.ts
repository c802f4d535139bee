import { box, darker, leaf, lighter, line, mix, oval, type Painter, path, place } from '../paint.ts';

export function candle(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const jar = (x: number, half: number, height: number, color: string) =>
    place(
      oval(
        0,
        -height - 34,
        46,
        46,
        paint.radial([
          [0, '#ffd98a', 0.75],
          [1, '#ffd98a', 0],
        ]),
      ) +
        path(
          paint.vessel([
            [half, height],
            [half, 12],
            [half - 6, 0],
          ]),
          paint.round(color),
        ) +
        oval(0, -height, half, half * 0.22, lighter(color, 0.4)) +
        oval(0, -height + 2, half - 4, half * 0.22 - 2.5, lighter(second, 0.55)) +
        line(`M0 ${-height + 1}V${-height - 12}`, '#4b352c', 2.4) +
        path(
          `M0 ${-height - 8}C11 ${-height - 16} 7 ${-height - 28} 0 ${-height - 42}C-7 ${-height - 28} -11 ${-height - 16} 0 ${-height - 8}Z`,
          '#ffb547',
        ) +
        path(
          `M0 ${-height - 9}C5 ${-height - 14} 4 ${-height - 20} 0 ${-height - 28}C-4 ${-height - 20} -5 ${-height - 14} 0 ${-height - 9}Z`,
          '#fff3cf',
        ) +
        box(-half * 0.62, -height * 0.66, half * 1.24, height * 0.42, '#fff8ec', 3, 'opacity=".94"') +
        line(
          `M${-half * 0.36} ${-height * 0.5}H${half * 0.36}M${-half * 0.2} ${-height * 0.38}H${half * 0.2}`,
          darker(color, 0.4),
          2,
        ),
      x,
      0,
    );
  return paint.shadow(10, 3, 118) + jar(-36, 46, 104, main) + jar(48, 34, 66, accent);
}

export function cushion(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const shape =
    'M-92 -168Q-60 -154 0 -158Q60 -154 92 -168Q82 -110 84 -86Q82 -50 94 -4Q50 -14 0 -12Q-50 -14 -94 -4Q-82 -50 -84 -86Q-82 -110 -92 -168Z';
  return (
    paint.shadow(8, -2, 118) +
    place(path(shape, paint.face(second)), 36, 2, 0.92, 9) +
    path(shape, paint.cloth(main, lighter(accent, 0.3))) +
    path(
      shape,
      paint.radial(
        [
          [0, '#ffffff', 0.28],
          [0.6, '#ffffff', 0],
          [1, '#2a1420', 0.42],
        ],
        [0.4, 0.34],
        0.72,
      ),
    ) +
    [
      [-92, -168],
      [92, -168],
      [-94, -4],
      [94, -4],
    ]
      .map(
        ([x = 0, y = 0]) =>
          oval(x, y, 6, 6, paint.ball(accent)) +
          line(`M${x} ${y}l${x * 0.12} ${y < -80 ? -12 : 12}`, accent, 4),
      )
      .join('')
  );
}

export function lamp(paint: Painter) {
  const { main, second, accent } = paint.palette;
  return (
    paint.shadow(6, 2, 84) +
    oval(
      0,
      -140,
      150,
      130,
      paint.radial([
        [0, '#ffe3a6', 0.7],
        [1, '#ffe3a6', 0],
      ]),
    ) +
    path(
      paint.vessel([
        [9, 118],
        [9, 96],
        [30, 66],
        [30, 40],
        [12, 14],
        [36, 4],
        [36, 0],
      ]),
      paint.round(main),
    ) +
    path(
      'M-44 -200L44 -200L74 -112Q0 -100 -74 -112Z',
      paint.cloth(lighter(second, 0.45), mix(second, accent, 0.5)),
    ) +
    path(
      'M-44 -200L44 -200L74 -112Q0 -100 -74 -112Z',
      paint.linear([
        [0, '#fff2cf', 0.2],
        [0.75, '#ffcf74', 0.62],
        [1, '#fff2cf', 0.72],
      ]),
    ) +
    oval(0, -200, 44, 6, '#fff6dd')
  );
}

export function basket(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const body = paint.vessel([
    [82, 104],
    [86, 70],
    [76, 22],
    [62, 0],
  ]);
  const clip = paint.clip(`<path d="${body}"/>`);
  const weave = Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: 13 }, (_, column) =>
      box(
        -98 + column * 16 + (row % 2) * 8,
        -106 + row * 12,
        15,
        10,
        row === 3 || row === 4 ? accent : column % 2 ? second : lighter(second, 0.2),
        5,
        'opacity=".92"',
      ),
    ).join(''),
  ).join('');
  return (
    paint.shadow(8, 2, 118) +
    line('M-60 -104C-50 -190 50 -190 60 -104', darker(second, 0.3), 11) +
    line('M-60 -106C-48 -186 48 -186 60 -106', second, 7) +
    oval(0, -104, 82, 18, darker(second, 0.5)) +
    path(
      'M-70 -106C-60 -142 -20 -132 -4 -118C18 -150 62 -140 72 -104Q0 -84 -70 -106Z',
      paint.cloth(lighter(main, 0.5), main),
    ) +
    path(body, darker(second, 0.3)) +
    `<g clip-path="${clip}">${weave}</g>` +
    path(
      body,
      paint.linear(
        [
          [0, '#1e0f14', 0.2],
          [0.25, '#ffffff', 0.2],
          [0.6, '#ffffff', 0],
          [1, '#1e0f14', 0.42],
        ],
        [0, 0],
        [1, 0],
      ),
    )
  );
}

export function soap(paint: Painter) {
  const { main, second, accent, leaf: green } = paint.palette;
  const bar = (x: number, y: number, turn: number, color: string) =>
    place(
      path('M-56 8L56 8L56 -10L-56 -10Z', darker(color, 0.28), 'stroke-linejoin="round"') +
        box(-58, -46, 116, 46, paint.face(color), 12) +
        box(-50, -40, 100, 34, 'none', 8, `stroke="${lighter(color, 0.45)}" stroke-width="1.6"`) +
        place(leaf(20, 6, darker(color, 0.18), false), 0, -14) +
        place(leaf(16, 5, darker(color, 0.18), false), 0, -15, 1, 48) +
        place(leaf(16, 5, darker(color, 0.18), false), 0, -15, 1, -48),
      x,
      y,
      1,
      turn,
    );
  return (
    paint.shadow(6, 4, 126) +
    box(-110, -16, 220, 16, paint.face('#b98555'), 5) +
    [0, 1, 2, 3].map(at => box(-92 + at * 52, -16, 6, 16, '#8f6139')).join('') +
    bar(-18, -25, 0, second) +
    bar(16, -78, -4, main) +
    bar(-8, -132, 5, lighter(accent, 0.25)) +
    place(leaf(56, 12, green), 66, -22, 1, 38) +
    place(leaf(44, 10, lighter(green, 0.2)), 62, -22, 1, 66)
  );
}

export function serum(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const bottle = (x: number, scale: number, color: string) =>
    place(
      box(-15, -204, 30, 46, paint.round('#2f2a2b'), 9) +
        box(-20, -160, 40, 16, paint.round(lighter(accent, 0.2)), 3) +
        path(
          paint.vessel([
            [22, 146],
            [48, 128],
            [50, 100],
            [50, 10],
            [44, 0],
          ]),
          paint.round(color),
          'opacity=".95"',
        ) +
        box(-38, -100, 76, 66, '#fffaf1', 3) +
        line('M-22 -80H22M-14 -68H14M-24 -50H24', darker(color, 0.3), 2.6) +
        line('M-39 -124V-12', '#ffffff', 5, 'opacity=".45"'),
      x,
      0,
      scale,
    );
  return paint.shadow(8, 2, 112) + bottle(-30, 1, main) + bottle(52, 0.72, second);
}

export function rug(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const roll = (x: number, y: number, color: string, ink: string) =>
    place(
      box(-100, -46, 186, 46, paint.cloth(color, ink), 22) +
        box(
          -100,
          -46,
          186,
          46,
          paint.linear([
            [0, '#ffffff', 0.4],
            [0.4, '#ffffff', 0],
            [1, '#1e0f14', 0.5],
          ]),
          22,
        ) +
        oval(86, -23, 15, 23, lighter(color, 0.35)) +
        line(
          'M86 -38C96 -38 98 -10 86 -10C78 -10 77 -30 85 -30C91 -30 91 -18 86 -18',
          darker(color, 0.3),
          2.6,
        ),
      x,
      y,
    );
  return (
    paint.shadow(4, 3, 134) +
    roll(-6, 0, main, lighter(accent, 0.4)) +
    roll(10, -42, lighter(second, 0.25), main) +
    roll(-10, -84, accent, lighter(second, 0.5))
  );
}

export function clock(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const marks = Array.from({ length: 12 }, (_, at) =>
    place(box(-1.6, -72, 3.2, at % 3 ? 7 : 14, darker(main, 0.4), 1.6), 0, -104, 1, at * 30),
  ).join('');
  return (
    paint.shadow(6, 2, 96) +
    path('M-60 -8L-70 2L-56 2ZM60 -8L70 2L56 2Z', darker(second, 0.4)) +
    oval(0, -104, 98, 98, paint.ball(main)) +
    oval(
      0,
      -104,
      82,
      82,
      paint.radial([
        [0, '#fffdf7'],
        [1, lighter(second, 0.6)],
      ]),
    ) +
    marks +
    line('M0 -104L-30 -132', '#3b2b31', 6) +
    line('M0 -104L34 -146', '#3b2b31', 4) +
    oval(0, -104, 6, 6, accent)
  );
}
