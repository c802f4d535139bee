import { asset } from './assets.ts';
import { logo } from './logo.ts';
import { chanceFor, pick } from './paint.ts';
import { type Size, scene, THINGS } from './scene.ts';

export type Asked = { width?: number; height?: number };

const NATURAL = 800;

/** An id may name its own shape, as "cover-3x2" does; else pictures are square. */
function sizeOf(id: string, { width, height }: Asked): Size {
  const [, across = '1', down = '1'] = id.match(/-(\d+)x(\d+)\b/) ?? [];
  const ratio = Number(across) / Number(down);
  if (width && height) return { width, height };
  if (height) return { width: Math.round(height * ratio), height };
  return { width: width ?? NATURAL, height: Math.round((width ?? NATURAL) / ratio) };
}

export type Sign = { name: string; color?: string };

/**
 * Every id has a picture. Its last part says what is on it ("…/kiln-and-co/mug.vase-2"), the part before it lends
 * the colours and gives "logo" its name; a word that is not in `THINGS` gets one of them, always the same.
 */
export function picture(id: string, asked: Asked, signOf: (shop: string) => Sign) {
  const size = sizeOf(id, asked);
  const parts = id
    .replace(/\.\w{3,4}$/, '')
    .split('/')
    .filter(Boolean);
  const [shop, last] = [parts.at(-2) ?? 'doriv', parts.at(-1) ?? ''];

  if (/^logo\b/.test(last)) return logo({ ...signOf(shop), size });
  const own = asset(id, size);
  if (own) return own;

  const named = last.split(/[.\-_]/).filter(word => word in THINGS);
  const things = named.length ? named : [pick(Object.keys(THINGS), chanceFor(id))];
  return scene({ things, shop, shot: last, size });
}

/** The picture as a stencil in one colour, as icons are asked for. */
export const tinted = (svg: string, color: string) =>
  svg
    .replace(
      /(<svg[^>]*>)/,
      `$1<filter id="tint"><feFlood flood-color="${color}"/><feComposite in2="SourceAlpha" operator="in"/></filter><g filter="url(#tint)">`,
    )
    .replace(/<\/svg>$/, '</g></svg>');
