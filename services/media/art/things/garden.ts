import { darker, leaf, lighter, line, oval, type Painter, path, place } from '../paint.ts';

const pot = (paint: Painter, half: number, height: number, color: string) =>
  path(
    paint.vessel([
      [half * 0.92, height - 14],
      [half * 0.8, 20],
      [half * 0.68, 0],
    ]),
    paint.round(color),
  ) +
  path(
    paint.vessel([
      [half, height],
      [half, height - 8],
      [half * 0.97, height - 18],
    ]),
    paint.round(lighter(color, 0.1)),
  ) +
  oval(0, -height, half, half * 0.17, lighter(color, 0.3)) +
  oval(0, -height + 1, half - 5, half * 0.17 - 3, '#47301f');

export function monstera(paint: Painter) {
  const { main, leaf: green } = paint.palette;
  const big = (size: number, color: string) => {
    const cuts = [-0.72, -0.52, -0.32]
      .flatMap(at =>
        [1, -1].map(
          side =>
            `M${side * size * 0.62} ${size * (at + 0.02)}L${side * size * 0.16} ${size * (at + 0.14)}L${side * size * 0.64} ${size * (at + 0.1)}Z`,
        ),
      )
      .join('');
    return (
      path(
        `M0 0C${size * 0.78} ${-size * 0.1} ${size * 0.66} ${-size * 0.8} 0 ${-size}C${-size * 0.66} ${-size * 0.8} ${-size * 0.78} ${-size * 0.1} 0 0Z${cuts}`,
        color,
        'fill-rule="evenodd"',
      ) + line(`M0 0V${-size * 0.9}`, lighter(color, 0.34), 2)
    );
  };
  const stems = [
    [-66, -26, 76],
    [58, -20, 82],
    [-30, -60, 84],
    [30, -58, 78],
    [0, -28, 92],
  ] as const;
  return (
    paint.shadow(6, 2, 84) +
    stems
      .map(
        ([x, lift, size], at) =>
          line(`M0 -70Q${x * 0.2} -110 ${x} ${-108 + lift * 0.5}`, darker(green, 0.12), 4) +
          place(big(size, at % 2 ? green : lighter(green, 0.14)), x, -106 + lift * 0.5, 1, x * 0.75),
      )
      .join('') +
    pot(paint, 50, 78, main)
  );
}

export function succulent(paint: Painter) {
  const { main, leaf: green, accent } = paint.palette;
  const rosette = (color: string, size: number) =>
    [1, 0.74, 0.46]
      .map((share, ring) =>
        Array.from({ length: 10 - ring * 2 }, (_, at) =>
          place(
            leaf(
              size * share,
              size * 0.28 * share + 2,
              ring % 2 ? lighter(color, 0.24) : lighter(color, 0.08),
              false,
            ),
            0,
            0,
            1,
            at * (360 / (10 - ring * 2)) + ring * 17,
          ),
        ).join(''),
      )
      .join('') + oval(0, 0, 4, 4, accent);
  return (
    paint.shadow(6, 3, 118) +
    place(`<g transform="scale(1 .74)">${rosette(green, 62)}</g>`, -40, -98) +
    place(pot(paint, 50, 80, main), -40, 0) +
    place(`<g transform="scale(1 .8)">${rosette(lighter(green, 0.25), 44)}</g>`, -40, -92) +
    place(`<g transform="scale(1 .74)">${rosette(darker(green, 0.05), 42)}</g>`, 62, -62) +
    place(pot(paint, 36, 54, lighter(accent, 0.15)), 62, 0)
  );
}

export function bouquet(paint: Painter) {
  const { main, accent, second, leaf: green } = paint.palette;
  const flower = (x: number, y: number, size: number, color: string) =>
    place(
      [0, 1, 2]
        .map(ring =>
          Array.from({ length: 8 }, (_, at) =>
            place(
              leaf(
                size * (1 - ring * 0.27),
                size * 0.34,
                ring % 2 ? lighter(color, 0.3) : lighter(color, ring * 0.12),
                false,
              ),
              0,
              0,
              1,
              at * 45 + ring * 20,
            ),
          ).join(''),
        )
        .join('') + oval(0, 0, size * 0.18, size * 0.18, '#ffd66b'),
      x,
      y,
    );
  return (
    paint.shadow(4, 3, 84) +
    [-66, -44, -20, 8, 30, 52, 72]
      .map(turn => place(leaf(104, 15, turn % 4 ? green : lighter(green, 0.2)), 0, -86, 1, turn))
      .join('') +
    flower(-52, -138, 32, accent) +
    flower(50, -142, 34, lighter(main, 0.2)) +
    flower(-2, -176, 32, lighter(second, 0.3)) +
    flower(0, -124, 40, main) +
    flower(-32, -104, 22, '#fff3e2') +
    flower(38, -102, 24, lighter(accent, 0.4)) +
    path('M-62 -98Q0 -74 62 -98L22 0Q0 6 -22 0Z', paint.face('#d9b98d')) +
    path('M-62 -98Q-20 -80 6 -84L-6 2L-22 0Z', paint.face('#e8cda6')) +
    path('M-30 -48Q0 -38 30 -48L26 -36Q0 -27 -26 -36Z', accent)
  );
}

export function seeds(paint: Painter) {
  const { main, accent, leaf: green } = paint.palette;
  const packet = (x: number, turn: number, color: string) =>
    place(
      path('M-46 -148L46 -148L48 0L-48 0Z', paint.face(color)) +
        path('M-46 -148L46 -148L46 -132L-46 -132Z', darker(color, 0.2)) +
        oval(0, -70, 34, 40, '#fff8e8') +
        [-40, 0, 40].map(at => place(leaf(40, 10, green), 0, -44, 1, at)).join('') +
        oval(0, -50, 12, 12, paint.ball('#d5523f')) +
        line('M-24 -118H24', '#fff8e8', 5),
      x,
      0,
      1,
      turn,
    );
  return (
    paint.shadow(4, 4, 116) +
    packet(-48, -8, main) +
    packet(46, 8, lighter(accent, 0.1)) +
    Array.from({ length: 9 }, (_, at) => oval(-70 + at * 17, 5 + (at % 2) * 5, 4, 2.6, '#7c5636')).join('')
  );
}
