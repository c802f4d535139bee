import { lettering } from './lettering.ts';
import {
  type Chance,
  chanceFor,
  darker,
  leaf,
  lighter,
  line,
  oval,
  Painter,
  path,
  pick,
  place,
} from './paint.ts';
import { PALETTES } from './palettes.ts';
import * as dining from './things/dining.ts';
import * as fashion from './things/fashion.ts';
import * as food from './things/food.ts';
import * as garden from './things/garden.ts';
import * as homeware from './things/homeware.ts';
import * as jewellery from './things/jewellery.ts';
import * as paper from './things/paper.ts';
import * as play from './things/play.ts';
import * as pottery from './things/pottery.ts';

/** The objects that pictures can show, by name. */
export const THINGS: Record<string, (paint: Painter) => string> = {
  ...pottery,
  ...homeware,
  ...food,
  ...dining,
  ...fashion,
  ...jewellery,
  ...paper,
  ...garden,
  ...play,
};

/** Colours that look edible. */
const ICINGS = ['#e58a8f', '#8a4f33', '#efb061', '#c9576b', '#e9a6b3', '#b4512f'];

const HANGING = new Set(['kurta', 'dress', 'tee', 'scarf']);

export type Size = { width: number; height: number };

/** Low and wide objects, which are drawn larger. */
const LYING = new Set([
  'thali',
  'pizza',
  'dosa',
  'kebabs',
  'seafood',
  'dumplings',
  'sushi',
  'pasta',
  'shoes',
  'curry',
  'dessert',
]);

/** Half the width and height of the drawn area; its shorter side is always 400. */
export const frameOf = ({ width, height }: Size) => {
  const ratio = width / height;
  return ratio >= 1 ? { across: 200 * ratio, down: 200 } : { across: 200, down: 200 / ratio };
};

export function svg({ width, height }: Size, content: string, defs = '') {
  const { across, down } = frameOf({ width, height });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${-across} ${-down} ${across * 2} ${down * 2}">${defs}${content}</svg>`;
}

/** A patch of light from a window, with the shadow of a branch. */
function daylight(paint: Painter, across: number, chance: Chance) {
  const x = (chance() - 0.6) * across;
  const pane = (left: number) => `M${left - 64} -600L${left - 2} -600L${left + 132} 120L${left + 70} 120Z`;
  const branch = Array.from({ length: 9 }, (_, at) =>
    place(leaf(44, 11, '#5b4038', false), x + 10 + at * 17, -170 + at * 19, 1, at % 2 ? 20 : 118),
  ).join('');
  return `${path(
    pane(x) + pane(x + 76),
    paint.linear([
      [0, '#fffaf0', 0.6],
      [1, '#fffaf0', 0.08],
    ]),
  )}<g opacity=".1">${branch}${line(`M${x} -190L${x + 170} 0`, '#5b4038', 4)}</g>`;
}

type Backdrop = (paint: Painter, across: number, down: number, ground: number, chance: Chance) => string;

const wall = (paint: Painter, across: number, down: number) => {
  const fill = paint.linear(
    [
      [0, lighter(paint.palette.wall, 0.4)],
      [1, darker(paint.palette.wall, 0.07)],
    ],
    [0, 0],
    [1, 1],
  );
  return `<rect x="${-across}" y="${-down}" width="${across * 2}" height="${down * 2}" fill="${fill}"/>`;
};

const floor = (paint: Painter, across: number, down: number, horizon: number) => {
  const fill = paint.linear([
    [0, darker(paint.palette.floor, 0.1)],
    [0.3, paint.palette.floor],
    [1, lighter(paint.palette.floor, 0.3)],
  ]);
  return `<rect x="${-across}" y="${horizon}" width="${across * 2}" height="${down - horizon}" fill="${fill}"/>`;
};

const BACKDROPS: readonly Backdrop[] = [
  // A table before a sunlit wall
  (paint, across, down, ground, chance) =>
    wall(paint, across, down) + daylight(paint, across, chance) + floor(paint, across, down, ground - 34),
  // An arched niche
  (paint, across, down, ground) => {
    const { main, wall: tone } = paint.palette;
    const arch = `M-142 ${ground - 30}V-40A142 142 0 0 1 142 -40V${ground - 30}Z`;
    return (
      wall(paint, across, down) +
      path(
        arch,
        paint.linear([
          [0, lighter(main, 0.5)],
          [1, lighter(main, 0.68)],
        ]),
      ) +
      path(
        `M-142 ${ground - 30}V-40A142 142 0 0 1 142 -40L128 -34A128 130 0 0 0 -128 -34V${ground - 30}Z`,
        darker(tone, 0.2),
        'opacity=".35"',
      ) +
      floor(paint, across, down, ground - 30)
    );
  },
  // Seamless paper with a low sun
  (paint, across, down, ground, chance) => {
    const { accent, wall: tone } = paint.palette;
    const x = (chance() > 0.5 ? 1 : -1) * 70;
    return (
      wall(paint, across, down) +
      oval(
        x,
        -50,
        118,
        118,
        paint.linear([
          [0, lighter(accent, 0.42)],
          [1, lighter(accent, 0.76)],
        ]),
      ) +
      path(
        `M${-across} ${ground - 40}Q0 ${ground - 4} ${across} ${ground - 40}V${down}H${-across}Z`,
        paint.linear([
          [0, lighter(tone, 0.12)],
          [1, lighter(tone, 0.6)],
        ]),
      )
    );
  },
  // A darker evening room
  (paint, across, down, ground) => {
    const { main, floor: tone } = paint.palette;
    const deep = darker(main, 0.36);
    return (
      `<rect x="${-across}" y="${-down}" width="${across * 2}" height="${down * 2}" fill="${paint.radial(
        [
          [0, lighter(deep, 0.24)],
          [1, darker(deep, 0.3)],
        ],
        [0.42, 0.36],
        0.8,
      )}"/>` +
      `<rect x="${-across}" y="${ground - 36}" width="${across * 2}" height="${down - ground + 36}" fill="${paint.linear(
        [
          [0, darker(tone, 0.5)],
          [1, darker(tone, 0.22)],
        ],
      )}"/>`
    );
  },
];

function rail(paint: Painter, across: number, down: number, chance: Chance) {
  return (
    wall(paint, across, down) +
    daylight(paint, across, chance) +
    `<rect x="${-across}" y="-166" width="${across * 2}" height="9" fill="${paint.linear([
      [0, '#d9ab74'],
      [1, '#93663a'],
    ])}"/>` +
    `<rect x="${-across}" y="-157" width="${across * 2}" height="10" fill="${paint.linear([
      [0, '#2a1a24', 0.2],
      [1, '#2a1a24', 0],
    ])}"/>`
  );
}

function hung(shapes: string, x: number, scale: number) {
  const y = 205 * scale - 164;
  return (
    `<g transform="translate(${x + 10} ${y + 14}) scale(${scale})" opacity=".18" filter="url(#flat)">${shapes}</g>` +
    place(shapes, x, y, scale)
  );
}

const FLAT =
  '<filter id="flat"><feColorMatrix values="0 0 0 0 .16 0 0 0 0 .1 0 0 0 0 .14 0 0 0 1 0"/><feGaussianBlur stdDeviation="5"/></filter>';

/** One or several objects side by side, like a photograph of the shop. */
export function scene({
  things,
  shop,
  shot,
  size,
  heading = '',
  headingAt = [26, 58],
  headingSize = 41,
  aside = 0,
  rise = 0,
}: {
  things: string[];
  shop: string;
  shot: string;
  size: Size;
  /** Shown on the wall above the objects. */
  heading?: string;
  /** The position of the heading's first line, from the picture's corner. */
  headingAt?: [x: number, y: number];
  headingSize?: number;
  /** The objects' distance from the centre. */
  aside?: number;
  /** Raises the objects, for a picture with text in its lower half. */
  rise?: number;
}) {
  const chance = chanceFor(`${shop}/${things.join()}/${shot}`);
  const home = Math.floor(chanceFor(shop)() * PALETTES.length);
  const base = PALETTES[
    (home + (chance() > 0.62 ? 1 + Math.floor(chance() * 3) : 0)) % PALETTES.length
  ] as Palette;
  // Mixes the roles of the same colours, so that a shop's products differ but match.
  const [main, second, accent] = pick(
    [
      [base.main, base.second, base.accent],
      [base.accent, base.second, base.main],
      [base.main, lighter(base.leaf, 0.3), base.accent],
      [lighter(base.accent, 0.12), base.main, base.second],
    ],
    chance,
  ) as [string, string, string];
  const baked = things.some(name => name in food);
  const paint = new Painter({ ...base, main: baked ? pick(ICINGS, chance) : main, second, accent }, chance);
  const { across, down } = frameOf(size);

  const draw = things.map(name => THINGS[name]).filter(thing => thing !== undefined);
  const spread = draw.length === 1 ? 0 : Math.min(230, (across * 1.5) / draw.length);
  const middle = (draw.length - 1) / 2;
  const order = draw
    .map((_, at) => at)
    .sort((one, other) => Math.abs(other - middle) - Math.abs(one - middle));

  if (things.every(name => HANGING.has(name))) {
    const shapes = order
      .map(at => hung(draw[at]?.(paint) ?? '', (at - middle) * spread, spread ? 1.3 : 1.54))
      .join('');
    return svg(
      size,
      rail(paint, across, down, chance) + shapes,
      paint.defs.replace('</defs>', `${FLAT}</defs>`),
    );
  }

  const ground = 128 - rise;
  const backdrop = pick(heading ? BACKDROPS.slice(0, 1) : BACKDROPS, chance)(
    paint,
    across,
    down,
    ground,
    chance,
  );
  const isLying = LYING.has(things[0] ?? '') && !spread;
  const zoom = spread ? 0.92 : isLying ? 1.36 : 1.2 + chance() * 0.2;
  const shapes = order
    .map(at => {
      const away = Math.abs(at - middle);
      return place(
        draw[at]?.(paint) ?? '',
        (at - middle) * spread + (spread ? 0 : (chance() - 0.5) * 16) + aside,
        ground - away * 9 - (isLying ? 26 : 0),
        zoom - away * 0.07,
      );
    })
    .join('');
  const light = `<rect x="${-across}" y="${-down}" width="${across * 2}" height="${down * 2}" fill="${paint.radial(
    [
      [0, '#fff3dc', 0.2],
      [0.55, '#fff3dc', 0],
      [1, '#2a1420', 0.2],
    ],
    [0.36, 0.28],
    0.95,
  )}"/>`;
  return svg(
    size,
    backdrop +
      shapes +
      light +
      (heading &&
        lettering(heading, {
          x: headingAt[0] - across,
          y: headingAt[1] - down,
          size: headingSize,
          color: darker(main, 0.5),
        })),
    paint.defs,
  );
}

type Palette = (typeof PALETTES)[number];
