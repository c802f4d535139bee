import { type ParseRule, resolveRules, splitText } from './textPieces';

const split = (text: string, ...rules: ParseRule[]) =>
  splitText(text, resolveRules(rules)).map(({ children, name }) =>
    name ? `${name}: ${children}` : children,
  );

const url = { type: 'url', name: 'link' } as const;
const phone = { type: 'phone', name: 'call' } as const;
const email = { type: 'email', name: 'mail' } as const;

it.each([
  { text: 'Nothing to press', rules: [url, phone], pieces: ['Nothing to press'] },
  {
    text: 'Call 9845012345 or see www.cups.example/blue?size=l.',
    rules: [url, phone],
    pieces: ['Call ', 'call: 9845012345', ' or see ', 'link: www.cups.example/blue?size=l', '.'],
  },
  { text: '+919845012345', rules: [phone], pieces: ['call: +919845012345'] },
  { text: '09845012345', rules: [phone], pieces: ['call: 09845012345'] },
  { text: '5845012345', rules: [phone], pieces: ['5845012345'] },
  { text: 'To a@b.co, soon', rules: [email], pieces: ['To ', 'mail: a@b.co,', ' soon'] },
  { text: '@b.co a@.co a@b. a@b', rules: [email], pieces: ['@b.co a@.co a@b. a@b'] },
  {
    text: 'no 12, no 7',
    rules: [{ pattern: /\d+/, name: 'number' }],
    pieces: ['no ', 'number: 12', ', no ', 'number: 7'],
  },
])('splits "$text"', ({ text, rules, pieces }) => {
  expect(split(text, ...rules)).toEqual(pieces);
});

it('fails for a type that it does not know', () => {
  expect(() => resolveRules([{ type: 'hashtag' as 'url' }])).toThrow('hashtag is not a supported type');
});

it('reads a hostile message in no time', () => {
  const start = process.cpuUsage();
  for (const text of ['@', 'a@b', 'www.', '9']) split(text.repeat(5000), url, phone, email);
  expect(process.cpuUsage(start).user).toBeLessThan(1_500_000);
});
