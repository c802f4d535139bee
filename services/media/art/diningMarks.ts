import { box, chanceFor, darker, leaf, lighter, line, oval, type Painter, path, place } from './paint.ts';
import type { Size } from './scene.ts';

const INK = '#3b2a2e';
const SERIF = "font-family=\"Georgia,'Liberation Serif','DejaVu Serif',serif\"";
const SANS = "font-family=\"'Trebuchet MS',Verdana,'DejaVu Sans',sans-serif\"";

const all = (fill: string) => `<rect x="-1600" y="-1600" width="3200" height="3200" fill="${fill}"/>`;

/** A round face with the given eyes. */
const face = (paint: Painter, eyes: string) =>
  oval(0, 0, 168, 168, paint.ball('#ffcf3f')) +
  eyes +
  path('M-74 36Q0 132 74 36Q0 62 -74 36Z', '#7a2f1e') +
  path('M-62 46Q0 68 62 46L54 58Q0 78 -54 58Z', '#ffffff');

const heart = (color: string) =>
  path('M0 46C-70 4 -54 -46 -25 -46Q-6 -46 0 -26Q6 -46 25 -46C54 -46 70 4 0 46Z', color);

type Course = { title: string; from: number; dishes: string[] };

const course = (title: string, from: number, ...dishes: string[]): Course => ({ title, from, dishes });

const MENU: [Course, Course][] = [
  [
    course(
      'Small plates',
      220,
      'Gunpowder potatoes',
      'Charred corn ribs',
      'Beet & curd tartlets',
      'Tamarind prawns',
    ),
    course(
      'From the fire',
      340,
      'Smoked tomato paneer',
      'Half chicken, green chilli',
      'Burnt garlic lamb chops',
    ),
  ],
  [
    course('Mains', 360, 'House curry of the day', 'Clay-pot rice', 'Hand-cut noodles', 'Banana-leaf fish'),
    course('Desserts', 210, 'Warm rice pudding', 'Jaggery tart', 'Cardamom ice cream'),
  ],
  [
    course('Long drinks', 190, 'Basil lime soda', 'Cold hibiscus tea', 'Smoked kokum cooler', 'Jamun spritz'),
    course('Coffee & tea', 90, 'Filter coffee', 'Masala chai', 'Flat white'),
  ],
];

/** A readable page of a restaurant's menu, named "<restaurant>-<page>". */
export function menuPage(paint: Painter, key: string) {
  const page = MENU[(Number(key.split('-')[1]) || 1) - 1] ?? MENU[0];
  const chance = chanceFor(key);
  const ink = darker(paint.palette.main, 0.35);
  const written = (text: string) => text.replace('&', '&amp;');
  let y = -158;
  const rows = (page ?? []).map(({ title, from, dishes }) => {
    const heading = `<text y="${y}" text-anchor="middle" ${SERIF} font-size="25" font-style="italic" fill="${ink}">${written(title)}</text>`;
    y += 40;
    const lines = dishes.map((dish, at) => {
      const price = from + at * 40 + Math.floor(chance() * 4) * 10;
      const row = `<text x="-154" y="${y}" ${SANS} font-size="15" fill="${INK}">${written(dish)}</text><text x="154" y="${y}" text-anchor="end" ${SANS} font-size="15" fill="${ink}">₹${price}</text>`;
      y += 34;
      return row;
    });
    y += 30;
    return heading + lines.join('');
  });
  return (
    all('#fbf5ea') +
    `<g fill="none" stroke="${ink}"><rect x="-184" y="-248" width="368" height="496" stroke-width="1.4"/><rect x="-178" y="-242" width="356" height="484" stroke-width=".6"/></g>` +
    [-1, 1].map(side => place(leaf(26, 8, lighter(ink, 0.3), false), 0, -202, 1, side * 62)).join('') +
    rows.join('')
  );
}

function seatMap(paint: Painter, { width, height }: Size) {
  const across = (200 * width) / Math.min(width, height);
  const seats = (y: number, count: number, color: string) =>
    Array.from({ length: count }, (_, at) => {
      const x = (at - (count - 1) / 2) * ((across * 1.5) / count);
      return (
        oval(x, y, 15, 15, color) +
        [0, 90, 180, 270].map(turn => place(oval(0, -22, 5, 5, darker(color, 0.12)), x, y, 1, turn)).join('')
      );
    }).join('');
  const label = (text: string, y: number, fill: string) =>
    `<text y="${y}" text-anchor="middle" ${SANS} font-weight="700" font-size="17" letter-spacing="2" fill="${fill}">${text}</text>`;
  return (
    all('#fbf5ea') +
    box(-across * 0.42, -178, across * 0.84, 62, paint.face('#d1431f'), 14) +
    label('STAGE', -141, '#ffffff') +
    seats(-66, 6, '#f0a35c') +
    seats(-8, 7, '#f0a35c') +
    label('TABLES BY THE STAGE', 46, '#9a5a1e') +
    box(-across * 0.8, 66, across * 1.6, 92, '#dcebe2', 18) +
    label('STANDING', 119, '#2f6f52')
  );
}

/** Small pictures of the dining-out app that are neither scenes nor line icons. */
const MARKS: Record<string, (paint: Painter, size: Size) => string> = {
  veg: () =>
    box(-150, -150, 300, 300, '#ffffff', 40, 'stroke="#1a8f4d" stroke-width="24"') +
    oval(0, 0, 74, 74, '#1a8f4d'),
  Emoji1: paint => face(paint, [-64, 64].map(x => place(heart('#ec3f4e'), x, -38, 0.92)).join('')),
  Emoji2: paint =>
    face(
      paint,
      line('M-120 -44H120', INK, 12) +
        [-62, 62]
          .map(
            x =>
              oval(x, -34, 50, 46, INK) +
              path(
                `M${x - 26} -52L${x - 4} -60`,
                'none',
                'stroke="#ffffff" stroke-width="9" stroke-linecap="round" opacity=".7"',
              ),
          )
          .join(''),
    ),
  Frame: paint =>
    oval(0, 14, 176, 150, '#fdeee3') +
    oval(-10, 6, 104, 104, paint.face('#ffffff'), 'stroke="#e7cdbb" stroke-width="5"') +
    oval(-10, 6, 70, 70, '#f7ece2') +
    line('M-44 36Q-10 10 24 36M-40 -12h2M18 -12h2', '#b98f78', 9) +
    line('M66 84L128 146', '#d1431f', 26),
  yelvo_black: paint =>
    all(
      paint.linear(
        [
          [0, '#3a2d33'],
          [1, '#150f14'],
        ],
        [0, 0],
        [1, 1],
      ),
    ) +
    oval(150, -150, 190, 190, '#ffffff', 'opacity=".05"') +
    oval(-190, 170, 170, 170, '#d1431f', 'opacity=".24"'),
  'seat-map': seatMap,
  loading_success: () => oval(0, 0, 170, 170, '#1ba672') + line('M-76 4L-22 58L82 -54', '#ffffff', 34),
  loading_error: () => oval(0, 0, 170, 170, '#d1431f') + line('M0 -84V28M0 82v1', '#ffffff', 36),
};

export const markOf = (key: string) => (Object.hasOwn(MARKS, key) ? MARKS[key] : undefined);
