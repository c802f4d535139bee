const UNSEEN = /^(?:head|iframe|script|style|svg|title|video)$/;

/** A tag with the text up to the next one; the text before the first tag has none. */
type HtmlPiece = { tag: string; isEnd: boolean; attributes: string; text: string };

/**
 * Splits HTML into pieces, without the invisible ones. Sellers write this HTML, so no browser parses it, and
 * the time grows only linearly with its length.
 */
export function htmlPieces(html: string): HtmlPiece[] {
  const [start = '', ...pieces] = withoutComments(html).split('<');
  const plain = (text: string) => ({ tag: '', isEnd: false, attributes: '', text });
  const found: HtmlPiece[] = [plain(start)];
  let unseen = '';

  for (const piece of pieces) {
    const end = piece.indexOf('>');
    const [opening = '', slash, name = ''] = /^(\/?)([a-z][a-z\d]*)/i.exec(piece) ?? [];
    const tag = name.toLowerCase();

    if (unseen && !(slash && tag === unseen)) continue;
    // A self-closing tag, such as an icon's, hides nothing after it.
    unseen = !slash && UNSEEN.test(tag) && piece[end - 1] !== '/' ? tag : '';
    if (unseen) continue;
    if (!tag || end < 0) found.push(plain(`<${piece}`));
    else {
      const attributes = piece.slice(opening.length, end);
      found.push({ tag, isEnd: Boolean(slash), attributes, text: piece.slice(end + 1) });
    }
  }
  return found;
}

function withoutComments(html: string) {
  const [start = '', ...pieces] = html.split('<!--');
  return start + pieces.map(piece => piece.split('-->').slice(1).join('-->')).join('');
}
