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
const UNSEEN = /^(?:head|iframe|script|style|svg|title|video)$/;

export const isHtml = (text: string) => TAG.test(text) || text.search(ENTITY) >= 0;

/**
 * What a reader sees of a piece of HTML, a line for each paragraph. Sellers write this HTML, so no browser is
 * asked to read it, and time grows with its length alone.
 */
export function visibleText(html: string) {
  const [start = '', ...pieces] = withoutComments(html).split('<');
  let text = oneLine(start);
  let unseen = '';

  for (const piece of pieces) {
    const end = piece.indexOf('>');
    const [, slash, name = ''] = /^(\/?)([a-z][a-z\d]*)/i.exec(piece) ?? [];
    const tag = name.toLowerCase();

    if (unseen && !(slash && tag === unseen)) continue;
    unseen = !slash && UNSEEN.test(tag) ? tag : '';
    if (unseen) continue;
    if (!tag || end < 0) text += oneLine(`<${piece}`);
    else text += (LINE_BREAKING.test(tag) ? '\n' : '') + oneLine(piece.slice(end + 1));
  }

  const lines = text.split('\n').map(line => line.replace(/ +/g, ' ').trim());
  return lines.filter(Boolean).join('\n').replace(ENTITY, decode);
}

function withoutComments(html: string) {
  const [start = '', ...pieces] = html.split('<!--');
  return start + pieces.map(piece => piece.split('-->').slice(1).join('-->')).join('');
}

const oneLine = (text: string) => text.replace(/\s+/g, ' ');

function decode(entity: string, decimal?: string, hexadecimal?: string, name = '') {
  const code = decimal ? Number(decimal) : hexadecimal ? Number.parseInt(hexadecimal, 16) : undefined;
  if (code === undefined) return ENTITIES[name.toLowerCase()] ?? entity;
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}
