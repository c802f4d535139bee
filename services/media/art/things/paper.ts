import { box, darker, leaf, lighter, line, oval, type Painter, path, place } from '../paint.ts';

export function books(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const colors = [main, second, accent, darker(green, 0.1), lighter(main, 0.25)];
  const flat = colors
    .slice(0, 4)
    .map((color, at) => {
      const [y, half] = [-at * 28, 104 - at * 5];
      const x = (paint.chance() - 0.5) * 16;
      return (
        box(x - half, y - 27, half * 2, 27, paint.face(color), 4) +
        box(x + half - 12, y - 23, 11, 19, '#f8edda') +
        line(
          `M${x - half + 14} ${y - 25}V${y - 2}M${x - half + 20} ${y - 25}V${y - 2}`,
          lighter(color, 0.5),
          2,
        ) +
        line(`M${x - half + 42} ${y - 13}H${x + half - 60}`, lighter(color, 0.65), 4, 'opacity=".85"')
      );
    })
    .join('');
  const cover = place(
    box(-52, -130, 104, 130, darker(accent, 0.3), 4) +
      box(-48, -132, 104, 130, paint.face(colors[4] ?? main), 4) +
      oval(4, -82, 30, 30, lighter(accent, 0.35)) +
      path('M-48 -40Q-20 -76 4 -50T56 -60V-6Q56 -2 52 -2H-44Q-48 -2 -48 -6Z', darker(green, 0.05)) +
      line('M-26 -116H34M-14 -106H22', '#fff8e8', 4),
    -6,
    -112,
    0.72,
    -5,
  );
  return paint.shadow(6, 3, 124) + flat + cover;
}

export function notebook(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const one = (x: number, turn: number, cover: string, ink: string) =>
    place(
      box(-62, -168, 130, 170, darker(cover, 0.45), 8) +
        box(-60, -168, 124, 166, '#f8efe0', 7) +
        box(-66, -172, 126, 168, paint.cloth(cover, ink), 8) +
        box(
          -66,
          -172,
          126,
          168,
          paint.linear(
            [
              [0, '#1e0f14', 0.3],
              [0.12, '#ffffff', 0.2],
              [0.2, '#ffffff', 0],
              [1, '#1e0f14', 0.22],
            ],
            [0, 0],
            [1, 0],
          ),
          8,
        ) +
        box(-34, -128, 64, 42, '#fff9ec', 4) +
        line('M-22 -112H18M-14 -102H10', darker(cover, 0.3), 2.6) +
        line('M46 -172V-4', accent, 5),
      x,
      0,
      1,
      turn,
    );
  return (
    paint.shadow(6, 4, 120) +
    one(32, 9, second, lighter(accent, 0.3)) +
    one(-20, -5, main, lighter(second, 0.5)) +
    place(
      box(-5, -150, 10, 126, paint.round('#e0a63c'), 2) +
        path('M-5 -24L5 -24L0 -4Z', '#f4dcb4') +
        path('M-2 -11L2 -11L0 -4Z', '#3b2b31') +
        box(-5, -160, 10, 12, '#e58a8a', 3),
      92,
      2,
      1,
      24,
    )
  );
}

export function print(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const arts = [
    oval(18, -130, 24, 24, accent) +
      path('M-66 -70Q-30 -118 4 -84T66 -96V-26H-66Z', main) +
      path('M-66 -52Q-20 -84 22 -56T66 -64V-26H-66Z', darker(main, 0.3)),
    path('M-34 -26V-88A34 34 0 0 1 34 -88V-26Z', main) +
      path('M-18 -26V-84A18 18 0 0 1 18 -84V-26Z', accent) +
      oval(0, -146, 13, 13, second),
    [-46, -22, 0, 22, 46]
      .map((turn, at) => place(leaf(86, 14, at % 2 ? green : main), 0, -34, 1, turn))
      .join('') + oval(0, -40, 12, 12, accent),
  ];
  return (
    paint.shadow(6, 2, 104) +
    box(-92, -206, 184, 206, darker('#b98a58', 0.3), 3) +
    box(-92, -208, 182, 206, paint.face('#c99a66'), 3) +
    box(-80, -196, 158, 182, '#fffaf0') +
    box(-66, -182, 132, 156, lighter(second, 0.62)) +
    arts[Math.floor(paint.chance() * arts.length)] +
    path('M-80 -196L20 -196L-80 -60Z', '#ffffff', 'opacity=".16"')
  );
}

export function cards(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const card = (x: number, turn: number, color: string, flower: string) =>
    place(
      box(-50, -140, 104, 142, '#000000', 4, 'opacity=".12"') +
        box(-54, -144, 104, 142, paint.face(color), 4) +
        [0, 60, 120, 180, 240, 300].map(at => place(leaf(30, 12, flower, false), -2, -88, 1, at)).join('') +
        oval(-2, -88, 9, 9, '#ffd35c') +
        line('M-2 -58V-34', green, 3) +
        line('M-26 -20H22', darker(color, 0.4), 3, 'opacity=".7"'),
      x,
      0,
      1,
      turn,
    );
  return (
    paint.shadow(4, 3, 126) +
    card(-62, -12, lighter(second, 0.4), accent) +
    card(66, 11, lighter(accent, 0.5), main) +
    card(2, -2, '#fffaf0', main)
  );
}

/** A digital product, shown on a tablet. */
export function guide(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  return (
    paint.shadow(6, 3, 112) +
    place(
      box(-84, -204, 172, 206, '#1f1b22', 16) +
        box(-74, -194, 150, 184, '#fffaf2', 8) +
        box(-74, -194, 150, 88, paint.face(main), 8) +
        oval(36, -160, 18, 18, lighter(accent, 0.3)) +
        path('M-74 -130Q-34 -166 4 -136T76 -142V-106H-74Z', darker(green, 0.06)) +
        line('M-58 -88H30', darker(main, 0.4), 7) +
        line('M-58 -70H56M-58 -58H50M-58 -46H20', '#c9bfb4', 4) +
        box(-58, -34, 62, 16, accent, 8) +
        box(14, -34, 30, 16, lighter(second, 0.4), 8),
      0,
      0,
      1,
      -3,
    )
  );
}
