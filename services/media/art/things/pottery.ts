import { darker, leaf, lighter, line, oval, type Painter, path, place } from '../paint.ts';

/** All objects here stand at 0 0, and are about 200 high. */

function glazed(paint: Painter, outline: readonly (readonly [number, number])[], top: number, dip: number) {
  const { main, second } = paint.palette;
  const body = paint.vessel(outline);
  const clip = paint.clip(`<path d="${body}"/>`);
  const rim = outline[0]?.[0] ?? 40;
  const drips = [-90, -54, -16, 26, 64, 100]
    .map((x, at) => `${x} ${-dip + (at % 2 ? 13 : -5)}`)
    .map(
      (point, at, all) =>
        (at ? `T${point}` : `M-130 -400L-130 -${dip}Q-110 ${-dip - 12} ${point}`) +
        (at === all.length - 1 ? 'L130 -400Z' : ''),
    )
    .join('');
  return (
    path(body, paint.round(second)) +
    `<g clip-path="${clip}">${path(drips, paint.round(main))}${line(`M-90 -${dip - 16}Q0 -${dip - 26} 90 -${dip - 16}`, darker(second, 0.2), 1.4, 'opacity=".35"')}${[0, 1, 2, 3, 4, 5, 6, 7].map(() => oval((paint.chance() - 0.5) * 120, -paint.chance() * dip * 0.8, 1.2, 1.2, darker(second, 0.5), 'opacity=".4"')).join('')}</g>` +
    oval(0, -top, rim, rim * 0.2, lighter(main, 0.25)) +
    oval(0, -top + 1.5, rim - 5, rim * 0.2 - 3, darker(main, 0.5))
  );
}

export function mug(paint: Painter) {
  const { main } = paint.palette;
  return (
    paint.shadow(8, 2, 104) +
    line('M50 -104C112 -112 112 -34 48 -38', darker(main, 0.22), 17) +
    line('M50 -105C106 -110 106 -38 48 -41', main, 12) +
    glazed(
      paint,
      [
        [60, 132],
        [61, 80],
        [58, 30],
        [46, 2],
        [30, 0],
      ],
      132,
      62,
    ) +
    oval(0, -126, 51, 8, '#6b3f2a') +
    oval(-8, -127, 30, 4, '#a56b46', 'opacity=".7"')
  );
}

export function vase(paint: Painter) {
  const stems = [-24, -9, 7, 22]
    .map((turn, at) => {
      const height = 96 + paint.chance() * 40;
      const head = at % 2 ? paint.palette.accent : lighter(paint.palette.accent, 0.4);
      const grains = Array.from({ length: 9 }, (_, n) =>
        place(leaf(20, 6, head, false), 0, -height + 44 - n * 7, 1, n % 2 ? 34 : -34),
      ).join('');
      return place(
        line(`M0 0V${-height}`, darker(head, 0.2), 2) + grains + place(leaf(20, 6, head, false), 0, -height),
        0,
        -150,
        1,
        turn,
      );
    })
    .join('');
  return (
    paint.shadow(8, 2, 96) +
    stems +
    glazed(
      paint,
      [
        [22, 158],
        [19, 140],
        [30, 118],
        [62, 84],
        [64, 46],
        [46, 10],
        [30, 0],
      ],
      158,
      84,
    )
  );
}

export function bowl(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const body = paint.vessel([
    [92, 78],
    [84, 46],
    [54, 14],
    [34, 6],
    [34, 0],
  ]);
  return (
    paint.shadow(8, 2, 112) +
    path(body, paint.round(main)) +
    line('M-84 -48Q0 -20 84 -48', accent, 3, 'opacity=".8"') +
    line('M-80 -40Q0 -12 80 -40', accent, 1.2, 'opacity=".8"') +
    oval(0, -78, 92, 21, lighter(second, 0.2)) +
    oval(
      0,
      -76,
      84,
      17,
      paint.linear([
        [0, darker(second, 0.3)],
        [1, second],
      ]),
    ) +
    [-38, -8, 26, 50]
      .map((x, at) => oval(x, -86 + (at % 2) * 4, 20, 18, paint.ball(at % 2 ? accent : '#e2a03f')))
      .join('')
  );
}

export function plates(paint: Painter) {
  const { main, second, accent } = paint.palette;
  const plate = (y: number, radius: number, color: string) =>
    oval(0, y + 5, radius, radius * 0.3, darker(color, 0.3)) +
    oval(0, y, radius, radius * 0.3, paint.face(color)) +
    oval(0, y + 1, radius * 0.72, radius * 0.2, darker(color, 0.1)) +
    oval(0, y + 2.5, radius * 0.7, radius * 0.19, lighter(color, 0.14));
  return (
    paint.shadow(6, 4, 130) +
    [0, -13, -26].map((y, at) => plate(y - 26, 112, at % 2 ? second : main)).join('') +
    [0, -11].map((y, at) => plate(y - 70, 78, at % 2 ? lighter(accent, 0.2) : second)).join('') +
    place(leaf(46, 11, paint.palette.leaf), -22, -76, 1, 68) +
    place(leaf(34, 9, paint.palette.leaf), -6, -80, 1, 40)
  );
}

export function planter(paint: Painter) {
  const { leaf: green } = paint.palette;
  const foliage = Array.from({ length: 13 }, (_, at) => {
    const turn = -72 + at * 12;
    const length = 128 - Math.abs(turn) * 0.7 + paint.chance() * 20;
    return place(leaf(length, 17, at % 3 ? green : lighter(green, 0.22)), turn * 0.25, -92, 1, turn);
  });
  foliage.sort(() => paint.chance() - 0.5);
  return (
    paint.shadow(8, 2, 92) +
    foliage.join('') +
    glazed(
      paint,
      [
        [56, 100],
        [54, 70],
        [44, 20],
        [38, 0],
      ],
      100,
      46,
    ) +
    oval(0, -99, 50, 8, '#4a3326') +
    [-30, 0, 28]
      .map(turn => place(leaf(58, 14, lighter(green, 0.14)), turn * 0.5, -96, 1, turn * 1.6))
      .join('')
  );
}

export function teapot(paint: Painter) {
  const { main, accent } = paint.palette;
  return (
    paint.shadow(8, 2, 126) +
    path('M58 -62C92 -64 92 -112 116 -116L122 -108C110 -96 104 -44 56 -34Z', paint.face(main)) +
    line('M-60 -102C-126 -112 -120 -26 -56 -34', darker(main, 0.2), 14) +
    line('M-60 -103C-119 -110 -114 -32 -56 -37', main, 9) +
    glazed(
      paint,
      [
        [34, 126],
        [66, 100],
        [78, 62],
        [62, 18],
        [38, 0],
      ],
      126,
      70,
    ) +
    path('M-36 -126Q0 -152 36 -126Z', paint.round(main)) +
    oval(0, -146, 9, 8, paint.ball(accent))
  );
}
