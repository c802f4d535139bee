import { box, darker, leaf, lighter, line, oval, type Painter, path, place } from '../paint.ts';

const plate = (paint: Painter, half: number, tone: string) =>
  paint.shadow(4, 6, half + 12, half * 0.36) +
  oval(0, -4, half, half * 0.36, darker(tone, 0.2)) +
  oval(0, -10, half, half * 0.36, paint.face(tone)) +
  oval(0, -9, half * 0.76, half * 0.25, darker(tone, 0.08));

const scatter = (
  paint: Painter,
  count: number,
  reach: number,
  draw: (x: number, y: number, at: number) => string,
) =>
  Array.from({ length: count }, (_, at) => {
    const turn = paint.chance() * Math.PI * 2;
    const far = Math.sqrt(paint.chance()) * reach;
    return { x: Math.cos(turn) * far, y: Math.sin(turn) * far * 0.36, at };
  })
    .sort((one, other) => one.y - other.y)
    .map(({ x, y, at }) => draw(x, y, at))
    .join('');

export function thali(paint: Painter) {
  const katori = (x: number, y: number, curry: string, bits: string) =>
    place(
      path('M-27 -16Q-24 8 0 8Q24 8 27 -16Z', paint.round('#cfd3d8')) +
        oval(0, -16, 27, 11, '#eef1f4') +
        oval(0, -15, 23, 8.6, paint.ball(curry)) +
        scatter(paint, 6, 17, (bx, by) => oval(bx, by - 15, 3.6, 2.2, bits)),
      x,
      y,
    );
  return (
    paint.shadow(4, 6, 142, 44) +
    oval(0, -4, 132, 48, '#8f9499') +
    oval(0, -12, 132, 48, paint.face('#dfe3e7')) +
    oval(0, -11, 118, 41, paint.face('#c6cbd0')) +
    katori(-72, -34, '#d9772c', '#fff1d0') +
    katori(-24, -46, '#b5392b', '#6f9a45') +
    katori(28, -46, '#e0b13a', '#7a4a24') +
    katori(76, -34, '#6b8f3e', '#f5efdc') +
    path('M-52 -10C-50 -50 40 -52 46 -8Q0 12 -52 -10Z', paint.ball('#fbf3dc')) +
    scatter(paint, 12, 36, (x, y) => oval(x - 3, y - 24, 4, 1.6, '#e2a93a')) +
    place(
      oval(0, 0, 34, 13, darker('#d9a766', 0.2)) +
        oval(0, -3, 34, 13, paint.ball('#e7bd84')) +
        oval(-8, -5, 5, 2, '#9a6230') +
        oval(10, -1, 4, 2, '#9a6230'),
      76,
      -6,
    ) +
    place(leaf(22, 6, paint.palette.leaf), -4, -38, 1, 30)
  );
}

export function pizza(paint: Painter) {
  return (
    paint.shadow(4, 8, 138, 50) +
    oval(0, 0, 132, 54, paint.face('#b9824c')) +
    oval(0, -8, 118, 47, '#a8652b') +
    oval(0, -15, 118, 47, paint.ball('#dd9d52')) +
    oval(0, -15, 102, 39, '#c8402c') +
    oval(0, -16, 98, 37, paint.ball('#f6d889')) +
    scatter(
      paint,
      9,
      78,
      (x, y) =>
        oval(x, y - 16, 15, 7.4, darker('#c43c2e', 0.2)) + oval(x, y - 18, 15, 7.4, paint.ball('#cf4a35')),
    ) +
    scatter(paint, 9, 82, (x, y, at) =>
      place(leaf(21, 8, at % 2 ? '#4f8a43' : '#6ba552'), x, y - 14, 1, at * 43),
    ) +
    scatter(
      paint,
      7,
      80,
      (x, y) =>
        `<ellipse cx="${x}" cy="${y - 18}" rx="7" ry="3.4" fill="none" stroke="#2c2430" stroke-width="3.4"/>`,
    )
  );
}

export function burger(paint: Painter) {
  return (
    paint.shadow(4, 6, 126, 28) +
    box(-124, -14, 248, 18, paint.face('#b9824c'), 8) +
    path('M-78 -40H78Q80 -14 58 -14H-58Q-80 -14 -78 -40Z', paint.round('#dfa052')) +
    box(-84, -62, 168, 25, paint.round('#6d3b25'), 12) +
    path('M-86 -64H86L52 -46L34 -62L-6 -42L-30 -62L-58 -50Z', '#f7bf3d') +
    path('M-92 -66Q-76 -82 -60 -68T-26 -68T8 -68T42 -68T90 -68L86 -78H-86Z', paint.face('#86b34e')) +
    box(-80, -88, 160, 13, paint.round('#d2452f'), 6) +
    path('M-84 -88C-86 -156 86 -156 84 -88Q0 -80 -84 -88Z', paint.ball('#e3a457')) +
    [
      [-46, -120],
      [-18, -134],
      [14, -130],
      [44, -116],
      [0, -112],
      [-30, -106],
      [28, -104],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 4.4, 2.6, '#fff2d3'))
      .join('') +
    [0, 1, 2, 3, 4]
      .map(at => box(96 + at * 7 - 2, -58 + (at % 2) * 9, 7, 46, paint.face('#f1c453'), 2))
      .join('')
  );
}

export function noodles(paint: Painter) {
  const { main } = paint.palette;
  const strands = Array.from({ length: 17 }, (_, at) => {
    const x = -70 + at * 8.6;
    return line(`M${x} -72C${x - 26} -112 ${x + 42} -118 ${x + 18} -74`, at % 2 ? '#f2cf83' : '#e2b25a', 5);
  }).join('');
  return (
    paint.shadow(4, 3, 112) +
    path('M-98 -76Q-90 0 -38 0H38Q90 0 98 -76Z', paint.round(main)) +
    line('M-92 -56Q0 -30 92 -56', lighter(main, 0.55), 4, 'opacity=".8"') +
    oval(0, -76, 98, 24, lighter(main, 0.4)) +
    oval(0, -74, 88, 19, '#a65a2c') +
    strands +
    oval(-36, -88, 24, 15, '#ffffff') +
    oval(-34, -89, 10, 8, paint.ball('#f2a22c')) +
    [14, 34, 52].map(x => place(leaf(34, 9, '#5f9a48'), x, -78, 1, x)).join('') +
    line('M104 -176L18 -86M122 -166L28 -82', '#7b4a2e', 5)
  );
}

export function biryani(paint: Painter) {
  return (
    paint.shadow(4, 3, 126) +
    path('M-112 -70Q-108 0 -44 0H44Q108 0 112 -70Z', paint.round('#b9702f')) +
    [-1, 1].map(side => line(`M${side * 110} -62q${side * 24} 4 ${side * 18} 22`, '#8b4f1e', 8)).join('') +
    oval(0, -70, 112, 25, '#e0a25c') +
    oval(0, -68, 102, 20, '#7b3f18') +
    path('M-98 -70C-80 -126 80 -126 98 -70Q0 -46 -98 -70Z', paint.ball('#f3d489')) +
    scatter(paint, 60, 74, (x, y, at) =>
      place(oval(0, 0, 7, 2.1, at % 3 ? '#fff3d3' : at % 2 ? '#ef9f2f' : '#e2b756'), x, y - 84, 1, at * 37),
    ) +
    [-40, 4, 44].map((x, at) => oval(x, -100 + (at % 2) * 12, 17, 12, paint.ball('#a4522a'))).join('') +
    [-18, 26].map(x => place(leaf(26, 8, '#5c9a4a'), x, -96, 1, x * 2)).join('') +
    oval(-62, -84, 14, 10, '#ffffff') +
    oval(-62, -85, 6.4, 5, '#f4b03d')
  );
}

export function dosa(paint: Painter) {
  return (
    plate(paint, 132, '#f2ede2') +
    path(
      'M-118 -18L92 -66Q112 -62 108 -34L-92 -4Q-122 -2 -118 -18Z',
      paint.linear([
        [0, '#f3cd86'],
        [0.5, '#d99845'],
        [1, '#b46f2a'],
      ]),
    ) +
    oval(99, -50, 11, 17, '#8a5a2a') +
    oval(99, -50, 7, 12, '#f0d27f') +
    Array.from({ length: 7 }, (_, at) =>
      line(`M${-88 + at * 27} ${-24 - at * 5.6}q10 8 8 18`, '#b2702c', 2, 'opacity=".5"'),
    ).join('') +
    [
      [-34, -56, '#f6f2e4'],
      [22, -72, '#c94a2f'],
    ]
      .map(([x, y, color]) =>
        place(
          path('M-22 -12Q-20 8 0 8Q20 8 22 -12Z', paint.round('#d6dade')) +
            oval(0, -12, 22, 8, '#f2f4f6') +
            oval(0, -11, 18, 6, paint.ball(String(color))),
          Number(x),
          Number(y),
        ),
      )
      .join('')
  );
}

export function salad(paint: Painter) {
  const { second } = paint.palette;
  return (
    paint.shadow(4, 3, 116) +
    path('M-104 -66Q-92 0 -38 0H38Q92 0 104 -66Z', paint.round(lighter(second, 0.4))) +
    oval(0, -66, 104, 24, '#ffffff') +
    scatter(paint, 30, 82, (x, y, at) =>
      place(
        leaf(40, 14, ['#6fa84d', '#8fc065', '#4c8a45'][at % 3] as string),
        x * 0.9,
        y - 70,
        1,
        at * 41 - 60,
      ),
    ) +
    scatter(paint, 7, 66, (x, y) => oval(x, y - 86, 12, 11, paint.ball('#d8432f'))) +
    scatter(paint, 6, 68, (x, y) => oval(x, y - 88, 14, 8, '#b9d98a') + oval(x, y - 88, 10, 5.4, '#e6f2c8')) +
    scatter(paint, 6, 60, (x, y, at) =>
      place(box(-7, -6, 14, 12, paint.face('#fff8e8'), 2), x, y - 92, 1, at * 33),
    )
  );
}

export function drinks(paint: Painter) {
  const { accent, main } = paint.palette;
  const glass = (x: number, scale: number, color: string) =>
    place(
      line('M14 -160L42 -222', lighter(accent, 0.2), 5) +
        path('M-40 -160L40 -160L30 0L-30 0Z', '#ffffff', 'opacity=".35"') +
        path(
          'M-37 -132L37 -132L28 -6L-28 -6Z',
          paint.linear([
            [0, lighter(color, 0.5)],
            [0.5, color],
            [1, darker(color, 0.18)],
          ]),
        ) +
        [
          [-14, -112],
          [14, -98],
          [-8, -74],
          [12, -52],
        ]
          .map(([ix = 0, iy = 0], at) =>
            place(box(-13, -13, 26, 26, '#ffffff', 5, 'opacity=".36"'), ix, iy, 1, at * 23),
          )
          .join('') +
        oval(0, -160, 40, 7, '#ffffff', 'opacity=".55"') +
        place(
          oval(0, 0, 23, 23, '#f6a63a') +
            oval(0, 0, 18, 18, '#ffd98c') +
            [0, 60, 120].map(turn => place(line('M0 -17V17', '#f6a63a', 2), 0, 0, 1, turn)).join(''),
          -38,
          -160,
        ) +
        [-20, 8, 34].map(turn => place(leaf(30, 9, '#5d9c4c'), 4, -150, 1, turn)).join(''),
      x,
      0,
      scale,
    );
  return paint.shadow(6, 3, 110) + glass(50, 0.84, lighter(main, 0.1)) + glass(-38, 1, '#ee8a3c');
}

export function dessert(paint: Painter) {
  return (
    plate(paint, 118, '#f5efe6') +
    box(-44, -72, 88, 58, paint.round('#5c3220'), 10) +
    path('M-44 -64Q0 -54 44 -64Q40 -38 30 -50T8 -36T-14 -46T-36 -34Q-44 -44 -44 -64Z', '#3b1e14') +
    oval(0, -84, 34, 30, paint.ball('#fff2dc')) +
    path('M-33 -92Q0 -126 33 -92Q28 -70 18 -82T-4 -72T-24 -78Q-32 -80 -33 -92Z', '#7b3d22') +
    oval(8, -120, 10, 10, paint.ball('#cc2f45')) +
    place(leaf(24, 8, '#5d9c4c'), -4, -112, 1, -42) +
    [66, 82, 74]
      .map((x, at) => oval(x, -16 - at * 7, 9, 8, paint.ball(at % 2 ? '#7b2d4a' : '#d8414e')))
      .join('') +
    line('M-96 -18Q-70 0 -34 -2', '#7b3d22', 5)
  );
}

export function curry(paint: Painter) {
  return (
    paint.shadow(4, 3, 124) +
    path('M-104 -62Q-96 0 -38 0H38Q96 0 104 -62Z', paint.round('#b4672f')) +
    [-1, 1].map(side => line(`M${side * 102} -56q${side * 26} -2 ${side * 22} 20`, '#8b4a1e', 8)).join('') +
    oval(0, -62, 104, 24, '#dc9a5a') +
    oval(0, -60, 94, 19, paint.ball('#cf5a24')) +
    scatter(paint, 6, 62, (x, y) => box(x - 13, y - 74, 26, 17, paint.face('#fff1d6'), 5)) +
    line('M-66 -62C-30 -82 6 -42 58 -66', '#fff3dc', 5, 'opacity=".9"') +
    [-16, 14, 40].map(x => place(leaf(26, 8, '#5c9a4a'), x, -60, 1, x * 2)).join('') +
    place(oval(0, 0, 44, 15, darker('#d9a766', 0.2)) + oval(0, -4, 44, 15, paint.ball('#eac28a')), 100, -4)
  );
}

export function kebabs(paint: Painter) {
  const skewer = (y: number, tilt: number) =>
    place(
      line('M-128 0H128', '#b9bec4', 4) +
        [-78, -44, -10, 24, 58]
          .map((x, at) =>
            at % 2
              ? box(
                  x - 10,
                  -15,
                  20,
                  30,
                  paint.ball(['#d8432f', '#7fae4a'][at % 4 === 1 ? 0 : 1] ?? '#d8432f'),
                  6,
                )
              : box(x - 20, -18, 40, 36, paint.ball('#b5642c'), 13) +
                line(`M${x - 9} -11l7 22M${x + 5} -11l7 22`, '#6d3315', 4),
          )
          .join(''),
      0,
      y,
      1,
      tilt,
    );
  return (
    plate(paint, 130, '#3b3438') +
    skewer(-56, -5) +
    skewer(-24, -2) +
    [
      [-70, -8],
      [78, -78],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 19, 13, '#f4d255') + oval(x, y - 1, 14, 9, '#fbeb9c'))
      .join('')
  );
}

export function seafood(paint: Painter) {
  return (
    plate(paint, 134, '#e9f0f2') +
    path(
      'M-112 -34C-70 -92 40 -92 82 -40L118 -66Q110 -34 120 -8L82 -30C40 10 -70 8 -112 -34Z',
      paint.linear([
        [0, '#f4b37c'],
        [0.5, '#e07f4a'],
        [1, '#b9552c'],
      ]),
    ) +
    [-44, -16, 12, 40]
      .map(x => line(`M${x} -72Q${x + 16} -40 ${x} -8`, '#a3461f', 3.4, 'opacity=".55"'))
      .join('') +
    oval(-84, -42, 5, 5, '#2c2027') +
    [-52, -20, 14]
      .map((x, at) => oval(x, -44 + at * 3, 18, 17, '#f7d14c') + oval(x, -44 + at * 3, 14, 13, '#fdeea6'))
      .join('') +
    [36, 54, 70].map(x => place(leaf(30, 8, '#5c9a4a'), x, -20, 1, x - 20)).join('')
  );
}

export function dumplings(paint: Painter) {
  const one = (x: number, y: number) =>
    path(
      `M${x - 34} ${y}C${x - 36} ${y - 42} ${x + 36} ${y - 42} ${x + 34} ${y}Q${x} ${y + 12} ${x - 34} ${y}Z`,
      paint.ball('#f6e9d2'),
    ) +
    [-20, -10, 0, 10, 20]
      .map(at =>
        line(`M${x + at * 0.3} ${y - 34}Q${x + at} ${y - 24} ${x + at * 1.2} ${y - 12}`, '#cfb48c', 2.4),
      )
      .join('');
  return (
    paint.shadow(4, 4, 132) +
    path('M-120 -34V0Q0 26 120 0V-34Z', paint.round('#d3a165')) +
    line('M-118 -16Q0 10 118 -16', '#a8743c', 5) +
    oval(0, -34, 120, 30, paint.face('#e8c08a')) +
    oval(0, -33, 106, 24, '#c99a5e') +
    one(-54, -42) +
    one(54, -42) +
    one(0, -52) +
    one(-28, -24) +
    one(32, -24)
  );
}

export function sushi(paint: Painter) {
  const roll = (x: number, y: number, heart: string) =>
    path(`M${x - 25} ${y - 26}V${y}A25 10 0 0 0 ${x + 25} ${y}V${y - 26}Z`, paint.round('#2b3a34')) +
    oval(x, y - 26, 25, 11, '#fffaf0') +
    oval(x, y - 26, 12, 5.4, heart);
  const nigiri = (x: number, y: number, fish: string) =>
    box(x - 36, y - 22, 72, 24, paint.ball('#fff8ea'), 12) +
    path(
      `M${x - 42} ${y - 16}Q${x - 36} ${y - 44} ${x} ${y - 42}Q${x + 40} ${y - 40} ${x + 42} ${y - 14}Q${x} ${y - 28} ${x - 42} ${y - 16}Z`,
      paint.ball(fish),
    ) +
    [-18, 2, 22].map(at => line(`M${x + at} ${y - 38}l9 14`, lighter(fish, 0.55), 3)).join('');
  return (
    paint.shadow(4, 8, 136) +
    box(-130, -14, 260, 22, paint.face('#4b3a33'), 5) +
    nigiri(-70, -26, '#ef7f4c') +
    nigiri(16, -26, '#d9485a') +
    roll(88, -20, '#ef7f4c') +
    roll(-92, -2, '#8cbf5a') +
    roll(-34, -2, '#ef7f4c') +
    roll(24, -2, '#f3c94e') +
    oval(88, -6, 15, 10, paint.ball('#9cc76a'))
  );
}

export function pasta(paint: Painter) {
  const ribbons = Array.from({ length: 22 }, (_, at) => {
    const turn = (at / 22) * Math.PI * 2;
    const [x, y] = [Math.cos(turn) * 52, Math.sin(turn) * 17];
    return line(
      `M${x} ${y - 24}Q${-y * 2} ${-54 - paint.chance() * 30} ${-x * 0.8} ${-y - 34}`,
      at % 2 ? '#f5d48a' : '#e6ba63',
      6,
    );
  }).join('');
  return (
    plate(paint, 132, '#f3ede4') +
    ribbons +
    scatter(paint, 8, 46, (x, y) => oval(x, y - 56, 11, 9, paint.ball('#cf432d'))) +
    [-30, 0, 28].map(turn => place(leaf(34, 13, '#5c9a4a'), turn * 0.3, -66, 1, turn * 2)).join('') +
    scatter(paint, 14, 50, (x, y, at) => place(box(-4, -1.4, 8, 2.8, '#fff8e6', 1), x, y - 60, 1, at * 37))
  );
}

/** A steaming cup of milky coffee. */
export function cup(paint: Painter) {
  const { main } = paint.palette;
  return (
    paint.shadow(6, 4, 132, 30) +
    oval(0, -6, 128, 32, darker('#f4ece2', 0.16)) +
    oval(0, -12, 128, 32, paint.face('#f7f0e6')) +
    oval(0, -14, 84, 19, '#e0d5c6') +
    line('M82 -118C146 -132 142 -54 70 -56', darker(main, 0.1), 15) +
    path('M-92 -146C-92 -58 -52 -16 -30 -16H30C52 -16 92 -58 92 -146Z', paint.round(main)) +
    oval(0, -146, 92, 26, lighter(main, 0.4)) +
    oval(0, -143, 82, 21, paint.ball('#a9683a')) +
    path(
      'M0 -130C-46 -142 -36 -156 -16 -156Q-4 -156 0 -150Q4 -156 16 -156C36 -156 46 -142 0 -130Z',
      '#f8e6cd',
    ) +
    [-22, 8, 34]
      .map(x => line(`M${x} -176C${x - 13} -190 ${x + 13} -200 ${x} -216`, '#ffffff', 7, 'opacity=".5"'))
      .join('') +
    place(oval(0, 0, 21, 9, '#c98b4f') + oval(0, -4, 21, 9, paint.ball('#e2ad72')), 96, -20)
  );
}

/** A laid table under a lamp, which stands for the room. */
export function table(paint: Painter) {
  const { main, accent, leaf: green } = paint.palette;
  const chair = (side: number) =>
    place(
      box(-8, -128, 15, 128, paint.round('#8c5b38'), 5) +
        path('M-8 -124Q-26 -92 -8 -62L8 -62L8 -124Z', paint.face(main)) +
        box(-8, -60, 68, 16, paint.face(main), 8) +
        box(46, -46, 9, 46, '#7b4f30', 3),
      0,
      0,
    ).replace('scale(1)', `scale(${side} 1)`);
  return (
    oval(
      0,
      -150,
      130,
      110,
      paint.radial([
        [0, '#ffe0a0', 0.7],
        [1, '#ffe0a0', 0],
      ]),
    ) +
    line('M0 -520V-206', '#3b2f35', 3) +
    path('M-42 -176Q-36 -210 0 -210Q36 -210 42 -176Z', paint.round(accent)) +
    oval(0, -176, 42, 7, '#ffeec4') +
    paint.shadow(0, 3, 150) +
    `<g transform="translate(-112 0)">${chair(1)}</g><g transform="translate(112 0)">${chair(-1)}</g>` +
    box(-7, -78, 14, 78, paint.round('#6f4a31')) +
    oval(0, -3, 44, 9, '#6f4a31') +
    oval(0, -76, 96, 17, darker('#b98352', 0.3)) +
    oval(0, -82, 96, 17, paint.face('#d3a06c')) +
    [-1, 1]
      .map(
        side =>
          oval(side * 50, -85, 27, 6.4, '#fffaf0') +
          oval(side * 50, -86, 18, 4, '#e8dccb') +
          path(
            `M${side * 20 - 7} -116h14l-4 14h-6zM${side * 20 - 1} -102h2v14h-2z`,
            '#ffffff',
            'opacity=".8"',
          ),
      )
      .join('') +
    path(
      paint.vessel([
        [6, 22],
        [10, 8],
        [8, 0],
      ]),
      paint.round(accent),
      'transform="translate(0 -88)"',
    ) +
    [-28, 0, 28].map(turn => place(leaf(32, 8, green), 0, -108, 1, turn)).join('')
  );
}

export function menu(paint: Painter) {
  const { main, accent } = paint.palette;
  const rows = Array.from({ length: 9 }, (_, at) => {
    const y = -156 + at * 16 + (at > 3 ? 12 : 0);
    return line(`M-62 ${y}h${52 + paint.chance() * 32}`, '#6d5c55', 3.6) + line(`M46 ${y}h16`, accent, 3.6);
  }).join('');
  return (
    paint.shadow(4, 3, 108) +
    place(
      box(-84, -212, 168, 212, darker(main, 0.3), 4) +
        box(-78, -208, 158, 204, '#fdf6e8', 3) +
        box(-70, -200, 142, 188, 'none', 2, `stroke="${main}" stroke-width="1.6"`) +
        line('M-30 -182H32', main, 7) +
        rows,
      0,
      0,
      1,
      -2,
    )
  );
}
