import { richTextOf } from './richText';

const cases = [
  {
    name: 'keeps the lines of a plain text',
    text: 'Size <M &amp; L\n\nWashes well',
    lines: ['Size <M & L', '', 'Washes well'],
  },
  {
    name: 'takes paragraphs and breaks as lines',
    text: '<p>One<br>two</p>\n <p>three</p>',
    lines: ['One', 'two', 'three'],
  },
  {
    name: 'numbers lists, also inside of others',
    text: '<ol><li><p>Cut</p><ul><li>thin</li></ul></li><li>Fry</li></ol>After',
    lines: ['1. Cut', '  • thin', '2. Fry', 'After'],
  },
  {
    name: 'marks words, and closes what is closed twice',
    text: 'So <b>very</b></b> <i><strong>good</strong></i> &amp; cheap',
    lines: ['So [bold:very] [bold,italic:good] & cheap'],
  },
  {
    name: 'leaves out what would run or load by itself',
    text: '<script>alert(1)</script><img src="javascript:alert(1)" onerror="x"><iframe src="https://a.example">x</iframe>Safe',
    lines: ['Safe'],
  },
  {
    name: 'keeps links and pictures',
    text: `<a class="x" href='https://a.example?b=1&amp;c=2'>Here</a><img src="https://a.example/1.jpg">`,
    lines: ['(https://a.example?b=1&c=2)Here', 'https://a.example/1.jpg'],
  },
];

it.each(cases)('$name', ({ text, lines }) => {
  const drawn = richTextOf(text).map(({ runs, marker, depth, picture }) => {
    const words = runs.map(run => {
      const link = run.link ? `(${run.link})` : '';
      return link + (run.marks.length ? `[${run.marks.toSorted()}:${run.text}]` : run.text);
    });
    return picture ?? `${'  '.repeat(Math.max(0, depth - 1))}${marker ? `${marker} ` : ''}${words.join('')}`;
  });
  expect(drawn).toEqual(lines);
});
