const UNSEEN = /^(?:head|iframe|script|style|svg|title|video)$/;

/** A tag and the text up to the next one; the first text of all has none. */
type HtmlPiece = { tag: string; isEnd: boolean; attributes: string; text: string };

/**
 * Takes a piece of HTML apart, without what a reader doesn't see. Sellers write this HTML, so no browser is asked to
 * read it, and time grows with its length alone.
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
    // One that closes itself, such as an icon, hides nothing of what follows.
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
