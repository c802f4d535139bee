import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const FILE = createRequire(import.meta.url).resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf');

let face: string | undefined;

/** The preview's own font, embedded, as a picture can't use the fonts of its page. */
const typeface = () => {
  face ??= `<style>@font-face{font-family:Lettering;src:url(data:font/ttf;base64,${readFileSync(FILE, 'base64')})}</style>`;
  return face;
};

type Place = { x: number; y: number; size: number; color: string };

const MOST_LETTERS = 17;

/** Text over a picture, in lines of similar length. */
export function lettering(text: string, { x, y, size, color }: Place) {
  const width = 1 + Math.ceil(text.length / Math.ceil(text.length / MOST_LETTERS));
  const lines = text.match(new RegExp(`.{1,${width}}(?:\\s|$)`, 'g')) ?? [text];
  const spans = lines.map(
    (words, at) =>
      `<tspan x="${x}" y="${y + at * size * 1.1}">${words.trim().replaceAll('&', '&amp;')}</tspan>`,
  );
  return `${typeface()}<text font-family="Lettering,sans-serif" font-weight="700" font-size="${size}" letter-spacing="-.6" fill="${color}">${spans.join('')}</text>`;
}
