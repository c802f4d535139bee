import { asset } from './assets.ts';
import { diningPicture } from './dining.ts';
import { logo } from './logo.ts';
import { chanceFor, pick } from './paint.ts';
import { type Size, scene, THINGS } from './scene.ts';

export type Asked = { width?: number; height?: number };

const NATURAL = 800;

/** The proportions of pictures for which only one side is requested. */
const SHAPES: [of: RegExp, ratio: number][] = [
  [/\/(dishes\/\w+|rooms)\/cards\//, 1],
  [/\/banners\//, 2],
  [/\/menus\//, 3 / 4],
  [/\/posters\//, 0.87],
  [/\/(dishes|rooms)\//, 4 / 3],
  [/\/yelvo_(logo|white|fliptext)/i, 3],
];

/** An id can name its own proportions, as in "story-9x16"; otherwise pictures are square. */
function sizeOf(id: string, { width, height }: Asked): Size {
  if (width && height) return { width, height };
  const [, across, down] = id.match(/-(\d+)x(\d+)\b/) ?? [];
  const ratio =
    across && down ? Number(across) / Number(down) : (SHAPES.find(([of]) => of.test(id))?.[1] ?? 1);
  if (height) return { width: Math.round(height * ratio), height };
  return { width: width ?? NATURAL, height: Math.round((width ?? NATURAL) / ratio) };
}

export type Sign = { name: string; color?: string };

/**
 * Every id has a picture. Its last part names the objects in it ("IMAGE/kiln-and-co/mug.vase-2"), the part
 * before sets the colours, and the name on a "logo"; "IMAGE/banner/Some_words/cake-1" adds a heading. An id
 * without a known object gets a random one, which is always the same.
 */
export function picture(id: string, asked: Asked, signOf: (shop: string) => Sign) {
  const size = sizeOf(id, asked);
  const parts = id.split('/').filter(Boolean);
  const last = (parts.at(-1) ?? '').replace(/\.(png|jpe?g|webp|svg)$/i, '');
  const shop = parts.at(-2) ?? 'doriv';

  if (/^logo\b/.test(last) && shop !== 'guest-login') return logo({ ...signOf(shop), size });
  const own = /fervola|mervan/.test(id) ? diningPicture(parts, size) : asset(id, size);
  if (own) return own;

  const named = last.split(/[.\-_]/).filter(word => word in THINGS);
  const things = named.length ? named : [pick(Object.keys(THINGS), chanceFor(id))];
  const heading = parts.at(-3) === 'banner' ? shop.replaceAll('_', ' ') : '';
  // Leaves the corner free, where the feed shows its pills.
  return scene({ things, shop, shot: last, size, heading, headingAt: [54, 116] });
}

/** The picture in one colour, for icons. */
export const tinted = (drawn: string, color: string) =>
  drawn
    .replace(
      /(<svg[^>]*>)/,
      `$1<filter id="tint"><feFlood flood-color="${color}"/><feComposite in2="SourceAlpha" operator="in"/></filter><g filter="url(#tint)">`,
    )
    .replace(/<\/svg>$/, '</g></svg>');
