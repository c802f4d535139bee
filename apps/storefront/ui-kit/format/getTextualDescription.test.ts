import { getTextualDescription } from './getTextualDescription';

const cases = [
  { name: 'nothing', given: undefined, seen: '' },
  { name: 'blanks', given: '  ', seen: '' },
  { name: 'plain text, unchanged', given: ' Plain text\n', seen: ' Plain text\n' },
  { name: 'plain text with comparisons', given: 'If 3 < 4 and 5 > 2', seen: 'If 3 < 4 and 5 > 2' },
  { name: 'a paragraph', given: '<p>Made by <b>hand</b></p>', seen: 'Made by hand' },
  { name: 'a paragraph stored as JSON', given: '"<p>Made by \\"hand\\"</p>"', seen: 'Made by "hand"' },
  { name: 'JSON that is no text', given: '["<p>one</p>"]', seen: '["\none\n"]' },
  {
    name: 'a line for each block',
    given: '<ul><li>Soap\n<li> Oil </ul>Lamp<br/>Wick',
    seen: 'Soap\nOil\nLamp\nWick',
  },
  { name: 'entities', given: 'Salt &amp; pepper, &#8377;20&nbsp;off', seen: 'Salt & pepper, ₹20 off' },
  {
    name: 'the lines of a plain text with entities',
    given: 'Salt &amp; pepper\nfrom Goa',
    seen: 'Salt & pepper\nfrom Goa',
  },
  { name: 'what follows an icon', given: '<p><svg width="9"/>Washable</p>', seen: 'Washable' },
  { name: 'an entity that spells a tag', given: '<p>&lt;b&gt;</p>', seen: '<b>' },
  {
    name: 'no scripts, styles and comments',
    given:
      '<style>p{}</style><!-- <p>old</p> --><p onclick="x()">New<script>if (a<b) alert("<p>")</script></p>',
    seen: 'New',
  },
  { name: 'a tag cut short', given: '<p>Lamp</p><a href="', seen: 'Lamp\n<a href="' },
];

it.each(cases)('shows $name', ({ given, seen }) => {
  expect(getTextualDescription(given)).toBe(seen);
});

it('reads hostile text in no time', () => {
  const start = process.cpuUsage();
  for (const piece of ['<', '<!--', '<p ', '<script>', '&#', '"<p>'])
    getTextualDescription(piece.repeat(50_000));
  // The process's own CPU time, in microseconds, which doesn't depend on how busy the machine is.
  expect(process.cpuUsage(start).user).toBeLessThan(1_500_000);
});
