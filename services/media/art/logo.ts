import { chanceFor, darker, leaf, lighter, line, oval, Painter, path, pick, place } from './paint.ts';
import { PALETTES } from './palettes.ts';
import { type Size, svg } from './scene.ts';

const escaped = (text: string) => text.replace(/[&<>]/g, sign => `&#${sign.charCodeAt(0)};`);

const initialsOf = (name: string) => {
  const words = name
    .split(/[\s-]+/)
    .filter(word => /^[\p{L}\d]/u.test(word) && !/^(and|the|of|by|co|studio)$/i.test(word));
  return words
    .slice(0, 2)
    .map(word => word[0]?.toUpperCase())
    .join('');
};

const FRAMES = [
  (ink: string) =>
    `<circle r="142" fill="none" stroke="${ink}" stroke-width="5"/><circle r="128" fill="none" stroke="${ink}" stroke-width="1.6"/>`,
  (ink: string) =>
    Array.from({ length: 24 }, (_, at) =>
      place(place(leaf(34, 9, ink, false), 0, -112), 0, 0, 1, at * 15),
    ).join(''),
  (ink: string) =>
    path(
      'M0 -158L44 -106L112 -112L106 -44L158 0L106 44L112 112L44 106L0 158L-44 106L-112 112L-106 44L-158 0L-106 -44L-112 -112L-44 -106Z',
      'none',
      `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`,
    ),
  (ink: string) =>
    line('M-112 84Q0 132 112 84', ink, 5) +
    [-1, 1].map(side => place(leaf(46, 12, ink, false), side * 118, 66, 1, side * 24)).join(''),
];

/** A shop's sign: its initials in its own colour. */
export function logo({ name, color, size }: { name: string; color?: string; size: Size }) {
  const chance = chanceFor(`logo ${name}`);
  const palette = pick(PALETTES, chance);
  const ground = color ?? palette.main;
  const paint = new Painter(palette, chance);
  const pale = chance() > 0.7;
  const ink = pale ? darker(ground, 0.1) : '#fff6e6';
  const initials = initialsOf(name);
  const face = paint.linear(
    pale
      ? [
          [0, lighter(ground, 0.9)],
          [1, lighter(ground, 0.76)],
        ]
      : [
          [0, lighter(ground, 0.12)],
          [1, darker(ground, 0.24)],
        ],
    [0, 0],
    [1, 1],
  );
  const text = `<text y="${initials.length > 1 ? 38 : 46}" text-anchor="middle" font-family="Georgia,'Liberation Serif','DejaVu Serif',serif" font-weight="700" font-size="${initials.length > 1 ? 112 : 140}" letter-spacing="-3" fill="${ink}">${escaped(initials)}</text>`;
  return svg(
    size,
    `<rect x="-1000" y="-1000" width="2000" height="2000" fill="${face}"/>${oval(-70, -110, 240, 190, '#ffffff', 'opacity=".06"')}${pick(FRAMES, chance)(ink)}${text}`,
    paint.defs,
  );
}
