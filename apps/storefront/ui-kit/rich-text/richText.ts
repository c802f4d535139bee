import { htmlPieces } from '../format/htmlPieces';
import { breaksLine, decodeEntities, isHtml, oneLine } from '../format/visibleText';
import { isWebUri } from '../media/mediaIds';

type Mark = 'bold' | 'italic' | 'underlined' | 'struck';

/** A piece of text with one style. */
export type Run = { text: string; marks: Mark[]; link?: string };

export type Line = {
  runs: Run[];
  isHeading?: boolean;
  /** The dot or number of a list's entry. */
  marker?: string;
  /** The number of lists around the line. */
  depth: number;
  /** A picture instead of text. */
  picture?: string;
};

const MARKS: Readonly<Record<string, Mark | undefined>> = {
  b: 'bold',
  strong: 'bold',
  th: 'bold',
  i: 'italic',
  em: 'italic',
  u: 'underlined',
  ins: 'underlined',
  s: 'struck',
  strike: 'struck',
  del: 'struck',
};

/** Converts a seller's HTML or plain text to lines that can be drawn. Scripts never run. */
export function richTextOf(text: string): Line[] {
  if (isHtml(text)) return linesOf(text);
  const lines = decodeEntities(text).split(/\r?\n/);
  return lines.map(line => ({ depth: 0, runs: line ? [{ text: line, marks: [] }] : [] }));
}

function linesOf(html: string): Line[] {
  const lines: Line[] = [];
  /** The last number in each surrounding list; null for lists with dots. */
  const lists: (number | null)[] = [];
  const open = new Map<Mark, number>();
  let line: Line = { runs: [], depth: 0 };
  let marker: string | undefined;
  let isHeading = false;
  let link: string | undefined;

  const endLine = (isKeptEmpty = false) => {
    if (line.runs.length || isKeptEmpty) lines.push(line);
    line = { runs: [], depth: lists.length };
  };

  for (const { tag, isEnd, attributes, text } of htmlPieces(html)) {
    if (breaksLine(tag)) endLine(tag === 'br');
    const mark = MARKS[tag];
    if (mark) open.set(mark, Math.max(0, (open.get(mark) ?? 0) + (isEnd ? -1 : 1)));
    else if (tag === 'a') link = isEnd ? undefined : attributeOf(attributes, 'href');
    else if (/^h[1-6]$/.test(tag)) isHeading = !isEnd;
    else if (tag === 'ul' || tag === 'ol') {
      if (isEnd) lists.pop();
      else lists.push(tag === 'ol' ? 0 : null);
    } else if (tag === 'li') {
      const count = lists.at(-1);
      if (typeof count === 'number' && !isEnd) lists[lists.length - 1] = count + 1;
      marker = isEnd ? undefined : typeof count === 'number' ? `${count + 1}.` : '•';
    } else if (tag === 'img') {
      endLine();
      const picture = attributeOf(attributes, 'src');
      if (picture && isWebUri(picture)) lines.push({ runs: [], depth: 0, picture });
    }

    const words = decodeEntities(line.runs.length ? oneLine(text) : oneLine(text).trimStart());
    if (!words) continue;
    if (!line.runs.length) {
      line = { runs: [], depth: lists.length, marker, ...(isHeading && { isHeading }) };
      marker = undefined;
    }
    const marks = [...open].flatMap(([name, count]) => (count > 0 ? name : []));
    line.runs.push({ text: words, marks, ...(link && { link }) });
  }
  endLine();
  return lines;
}

function attributeOf(attributes: string, name: string) {
  const found = new RegExp(`(?:^|\\s)${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"']+))`, 'i').exec(
    attributes,
  );
  const value = found?.[1] ?? found?.[2] ?? found?.[3];
  return value && decodeEntities(value).trim();
}
