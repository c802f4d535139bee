import { box, darker, lighter, line, oval, type Painter, path, place } from '../paint.ts';

const GOLD = '#dcab45';

const gem = (paint: Painter, x: number, y: number, size: number, color: string) =>
  oval(x, y, size + 3, size + 3, paint.ball(GOLD)) +
  oval(x, y, size, size, paint.ball(color)) +
  oval(x - size * 0.3, y - size * 0.35, size * 0.28, size * 0.18, '#ffffff', 'opacity=".85"');

export function earrings(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const one = (x: number) =>
    place(
      line('M0 -188C16 -188 14 -164 0 -160', GOLD, 3) +
        gem(paint, 0, -146, 12, accent) +
        path('M-40 -84C-40 -136 40 -136 40 -84Z', paint.round(GOLD)) +
        [-26, -9, 9, 26].map(at => oval(at, -98, 4.6, 6.4, paint.ball(accent))).join('') +
        line('M-40 -84H40', lighter(GOLD, 0.5), 4) +
        [-34, -17, 0, 17, 34]
          .map(
            at => line(`M${at} -82V-70`, GOLD, 2) + oval(at, -64, 5.4, 6.4, paint.ball(lighter(second, 0.6))),
          )
          .join(''),
      x,
      0,
    );
  return (
    paint.shadow(4, 4, 122) +
    box(-108, -206, 216, 206, paint.face(lighter(main, 0.55)), 10) +
    box(-98, -196, 196, 186, 'none', 6, `stroke="${main}" stroke-width="1.6" opacity=".6"`) +
    line('M-34 -26H34M-20 -16H20', darker(main, 0.2), 2.6, 'opacity=".7"') +
    one(-48) +
    one(48)
  );
}

export function necklace(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const beads = Array.from({ length: 19 }, (_, at) => {
    const turn = Math.PI * (0.06 + (at / 18) * 0.88);
    const [x, y] = [Math.cos(turn) * 58, -150 + Math.sin(turn) * 82];
    return oval(x, y, at % 3 ? 5.6 : 7.4, at % 3 ? 5.6 : 7.4, paint.ball(at % 3 ? GOLD : accent));
  }).join('');
  return (
    paint.shadow(6, 2, 104) +
    path(
      'M-22 -214Q0 -206 22 -214L28 -172Q88 -154 92 -96Q92 -40 62 0L-62 0Q-92 -40 -92 -96Q-88 -154 -28 -172Z',
      paint.round(lighter(main, 0.48)),
    ) +
    oval(0, -212, 22, 5, lighter(main, 0.7)) +
    beads +
    path('M0 -66L15 -46L0 -18L-15 -46Z', paint.ball(GOLD)) +
    gem(paint, 0, -46, 8, second)
  );
}

export function ring(paint: Painter) {
  const { main, accent } = paint.palette;
  return (
    paint.shadow(6, 3, 114) +
    path('M-96 -70L0 -96L96 -70L96 -6L0 14L-96 -6Z', darker(main, 0.2)) +
    path('M-96 -70L0 -48L0 14L-96 -6Z', paint.face(main)) +
    path('M96 -70L0 -48L0 14L96 -6Z', paint.face(darker(main, 0.22))) +
    path('M-96 -70L0 -96L96 -70L0 -48Z', paint.face(lighter(main, 0.62))) +
    `<ellipse cx="0" cy="-112" rx="42" ry="46" fill="none" stroke="${paint.round(GOLD)}" stroke-width="10"/>` +
    path('M-44 -70Q0 -50 44 -70L40 -62Q0 -46 -40 -62Z', lighter(main, 0.5)) +
    path('M-26 -180L26 -180L38 -166L0 -138L-38 -166Z', paint.ball(lighter(accent, 0.3))) +
    line(
      'M-38 -166H38M-26 -180L-12 -166L0 -138L12 -166L26 -180M-12 -166L0 -180L12 -166',
      '#ffffff',
      1.6,
      'opacity=".75"',
    ) +
    place(path('M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z', '#ffffff'), 40, -190)
  );
}

export function bangles(paint: Painter) {
  const { main, accent, second } = paint.palette;
  const colors = [main, GOLD, accent, GOLD, second, GOLD, main, GOLD];
  const hoops = colors
    .map((color, at) => {
      const y = -26 - at * 15;
      const studs = Array.from({ length: 9 }, (_, n) => {
        const turn = Math.PI * (0.1 + n * 0.1);
        return oval(Math.cos(turn) * 88, y + Math.sin(turn) * 24 + 1, 2.5, 2.5, '#fff5d8');
      }).join('');
      return (
        `<ellipse cx="0" cy="${y}" rx="88" ry="24" fill="none" stroke="${darker(color, 0.34)}" stroke-width="13"/>` +
        `<ellipse cx="0" cy="${y - 2}" rx="88" ry="24" fill="none" stroke="${paint.round(color)}" stroke-width="10"/>` +
        (color === GOLD ? '' : studs)
      );
    })
    .join('');
  return paint.shadow(6, 2, 116) + hoops;
}
