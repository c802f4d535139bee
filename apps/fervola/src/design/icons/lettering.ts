type Letter = readonly [width: number, line: string];

/** Capitals are 6 high; small letters begin at 1.6. A line is placed by the corner of its "M". */
const LETTERS: Partial<Record<string, Letter>> = {
  A: [4.6, 'M0 6l2.3-6 2.3 6M.8 4h3'],
  B: [3.7, 'M0 0v6h2.1a1.6 1.6 0 0 0 0-3.2h-2.1h1.7a1.4 1.4 0 0 0 0-2.8z'],
  C: [
    4,
    'M4 1.4a2.1 2.1 0 0 0-1.9-1.4 2.1 2.1 0 0 0-2.1 2.1v1.8a2.1 2.1 0 0 0 2.1 2.1 2.1 2.1 0 0 0 1.9-1.4',
  ],
  D: [4.2, 'M0 0v6h1.6a2.6 2.6 0 0 0 2.6-2.6v-.8a2.6 2.6 0 0 0-2.6-2.6z'],
  E: [3, 'M3 0h-3v6h3M0 2.9h2.6'],
  F: [3, 'M3 0h-3v6M0 3h2.6'],
  I: [0, 'M0 0v6'],
  L: [2.8, 'M0 0v6h2.8'],
  N: [4.1, 'M0 6v-6l4.1 6v-6'],
  O: [4.4, 'M2.2 0a2.2 2.2 0 0 0-2.2 2.2v1.6a2.2 2.2 0 0 0 4.4 0v-1.6a2.2 2.2 0 0 0-2.2-2.2z'],
  Q: [4.4, 'M2.2 0a2.2 2.2 0 0 0-2.2 2.2v1.6a2.2 2.2 0 0 0 4.4 0v-1.6a2.2 2.2 0 0 0-2.2-2.2zM2.8 4.4l1.8 2'],
  R: [3.8, 'M0 6v-6h2a1.7 1.7 0 0 1 0 3.4h-2M1.9 3.4l1.9 2.6'],
  S: [
    3.6,
    'M3.5 1.2c-.3-.8-.9-1.2-1.7-1.2-1 0-1.7.6-1.7 1.5 0 2 3.5 1 3.5 3 0 .9-.7 1.5-1.8 1.5-1 0-1.6-.5-1.8-1.3',
  ],
  T: [3.8, 'M0 0h3.8M1.9 0v6'],
  U: [4.2, 'M0 0v3.9a2.1 2.1 0 0 0 4.2 0v-3.9'],
  V: [4.4, 'M0 0l2.2 6 2.2-6'],
  X: [4, 'M0 0l4 6M4 0l-4 6'],
  Z: [3.6, 'M0 0h3.6l-3.6 6h3.6'],
  e: [4.2, 'M.1 3.8h4.1a2.1 2.1 0 1 0-.8 1.6'],
  l: [0.8, 'M0 0v5.2q0 .8.8.8'],
  o: [4.4, 'M2.2 1.6a2.2 2.2 0 1 0 0 4.4 2.2 2.2 0 0 0 0-4.4z'],
  v: [3.8, 'M0 1.6l1.9 4.4 1.9-4.4'],
  y: [3.8, 'M0 1.6l1.9 4.4M3.8 1.6l-2.2 5.3q-.4 1-1.5.9'],
};

const GAP = 1.7;

/** A word of the app's own marks as one line to be drawn, so that no font has to be there. */
export function lettering(word: string) {
  let left = 0;
  return [...word]
    .map(character => {
      const [width, line] = LETTERS[character] ?? [0, ''];
      const start = left;
      left += width + GAP;
      return line.replace(/M([\d.]+)/g, (_, x) => `M${(start + Number(x)).toFixed(1)}`);
    })
    .join('');
}
