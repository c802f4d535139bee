export const TEXT_PATTERNS = {
  url: /(https?:\/\/|www\.)[-a-zA-Z0-9@:%._+~#=]{1,256}\.(xn--)?[a-z0-9-]{2,20}\b([-a-zA-Z0-9@:%_+[\],.~#?&/=]*[-a-zA-Z0-9@:%_+\]~#?&/=])*/i,
  phone: /(0|\+?91)?[6-9][0-9]{9}/,
  email: /\S+@\S+\.\S+/,
};

type PatternType = keyof typeof TEXT_PATTERNS;

/** A pattern to find in a text, and the props of the pieces that match. */
export type ParseRule = { type?: PatternType; pattern?: RegExp; [prop: string]: unknown };

type Find = (text: string) => Iterable<{ index: number; 0: string }>;
type ResolvedRule = { find: Find; props: Record<string, unknown> };
type TextPiece = Record<string, unknown> & { children: string };

export const resolveRules = (rules: readonly ParseRule[]): ResolvedRule[] =>
  rules.map(({ type, pattern, ...props }) => {
    if (type !== undefined && !Object.hasOwn(TEXT_PATTERNS, type)) {
      throw new Error(`${type} is not a supported type`);
    }
    if (type === 'email') return { find: findEmails, props };
    const wanted = type ? TEXT_PATTERNS[type] : pattern;
    if (!wanted) return { find: () => [], props };
    const everywhere = new RegExp(wanted, wanted.flags.includes('g') ? wanted.flags : `${wanted.flags}g`);
    return { find: text => text.matchAll(everywhere), props };
  });

/**
 * Finds the same matches as the pattern, which would take minutes for a text with many "@": a word is an
 * address when there is something before an "@", after it, and after a later dot.
 */
function* findEmails(text: string) {
  for (const word of text.matchAll(/\S+/g)) {
    const at = word[0].indexOf('@', 1);
    const dot = at > 0 ? word[0].indexOf('.', at + 2) : -1;
    if (dot > 0 && dot < word[0].length - 1) yield word;
  }
}

/** Splits the whole text in order; where rules overlap, the earlier rule counts. */
export function splitText(text: string, rules: readonly ResolvedRule[]) {
  let pieces: TextPiece[] = [{ children: text }];
  const plain = new Set(pieces);

  for (const { find, props } of rules) {
    pieces = pieces.flatMap(piece => {
      if (!plain.has(piece)) return [piece];
      const parts: TextPiece[] = [];
      let end = 0;
      const addPlain = (to?: number) => {
        const children = piece.children.slice(end, to);
        if (!children) return;
        const part = { children };
        plain.add(part);
        parts.push(part);
      };
      for (const { index, 0: found } of find(piece.children)) {
        if (!found) continue;
        addPlain(index);
        parts.push({ ...withText(props, found), children: found });
        end = index + found.length;
      }
      addPlain();
      return parts;
    });
  }
  return pieces;
}

/** Passes the pressed text to press handlers. */
const withText = (props: Record<string, unknown>, text: string) =>
  Object.fromEntries(
    Object.entries(props).map(([name, prop]) => [name, typeof prop === 'function' ? () => prop(text) : prop]),
  );
