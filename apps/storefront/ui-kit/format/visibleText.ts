import { htmlPieces } from './htmlPieces';

const ELEMENTS =
  'a|abbr|article|b|big|blockquote|body|br|center|code|dd|div|dl|dt|em|figcaption|figure|font|footer|h[1-6]|head|header|hr|html|i|iframe|img|ins|li|link|main|mark|meta|ol|p|pre|s|script|section|small|span|strike|strong|style|sub|sup|svg|table|tbody|td|tfoot|th|thead|title|tr|u|ul|video';
const ENTITIES: Record<string, string> = {
  amp: '&',
  apos: "'",
  bull: '•',
  copy: '©',
  deg: '°',
  eacute: 'é',
  euro: '€',
  frac12: '½',
  frac14: '¼',
  frac34: '¾',
  gt: '>',
  hellip: '…',
  ldquo: '“',
  lsquo: '‘',
  lt: '<',
  mdash: '—',
  middot: '·',
  nbsp: ' ',
  ndash: '–',
  pound: '£',
  quot: '"',
  rdquo: '”',
  reg: '®',
  rsquo: '’',
  times: '×',
  trade: '™',
};

const TAG = new RegExp(`</?(?:${ELEMENTS})(?:\\s[^<>]*)?/?>`, 'i');
const ENTITY = new RegExp(`&(?:#(\\d{1,7})|#x([\\da-f]{1,6})|(${Object.keys(ENTITIES).join('|')}));`, 'gi');
const LINE_BREAKING =
  /^(?:article|blockquote|br|d[dlt]|div|figure|h[1-6r]|li|ol|p|pre|section|t(?:able|[dhr])|ul)$/;

/** Checks for tags only, as a plain text may contain entities, too. */
export const isHtml = (text: string) => TAG.test(text);

/** The visible text of HTML, with a line for each paragraph. */
export function visibleText(html: string) {
  const text = htmlPieces(html).map(piece => (breaksLine(piece.tag) ? '\n' : '') + oneLine(piece.text));
  const lines = text
    .join('')
    .split('\n')
    .map(line => line.replace(/ +/g, ' ').trim());
  return decodeEntities(lines.filter(Boolean).join('\n'));
}

export const breaksLine = (tag: string) => LINE_BREAKING.test(tag);

export const oneLine = (text: string) => text.replace(/\s+/g, ' ');

export const decodeEntities = (text: string) => text.replace(ENTITY, decode);

function decode(entity: string, decimal?: string, hexadecimal?: string, name = '') {
  const code = decimal ? Number(decimal) : hexadecimal ? Number.parseInt(hexadecimal, 16) : undefined;
  if (code === undefined) return ENTITIES[name.toLowerCase()] ?? entity;
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}
