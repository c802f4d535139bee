import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';
import { transformStringToJsx } from './transformStringToJsx';

type Node = NonNullable<ReturnType<typeof screen.toJSON>> | string;

/** Each text's font size and content, texts inside texts in brackets. */
function outline(node: Node): string {
  if (typeof node === 'string') return node;
  const size = StyleSheet.flatten(node.props.style)?.fontSize ?? node.type;
  return `[${size} ${(node.children as Node[] | null)?.map(outline).join('') ?? ''}]`;
}

async function draw(markup: string, props: TextProps = {}) {
  await render(
    <Text allowParser {...props}>
      {markup}
    </Text>,
  );
  const tree = screen.toJSON();
  return tree ? outline(tree as Node) : '';
}

const PRICES = { em: { tag: Text, props: { variant: 'header_H1' } } } as const;
const BODY2: TextProps = { variant: 'body_B2_Reg' };

describe('markup', () => {
  // Sizes tell the variants apart: caption 10, body 3 13, body 2 14, body 1 16, header 1 28.
  const cases: { name: string; markup: string; props?: TextProps; drawn: string }[] = [
    { name: 'needs a closing tag', markup: 'a <b>b', drawn: '[13 a <b>b]' },
    {
      name: 'has its emphasis in the bold variant of the text around',
      markup: 'Save <em>20%</em> today',
      props: BODY2,
      drawn: '[14 Save [14 20%] today]',
    },
    {
      name: 'takes tags from the caller as they are',
      markup: 'Save <em>20%</em> today',
      props: { ...BODY2, parserDictionary: PRICES },
      drawn: '[14 Save [28 20%] today]',
    },
    { name: 'has its b small where no variant is given', markup: '<b>x</b>', drawn: '[13 [10 x]]' },
    {
      name: 'keeps a slash in a text',
      markup: '1/2 off on <b>food</b>',
      props: BODY2,
      drawn: '[14 1/2 off on [14 food]]',
    },
    { name: 'ends at a closing tag too many', markup: 'Only</b> today', drawn: '[13 Only]' },
    {
      name: 'closes the innermost tag, whatever the name',
      markup: '<b>x<i>y</b>z</i>',
      props: BODY2,
      drawn: '[14 [14 x[14 y]z]]',
    },
    {
      name: 'loses no letter when the names differ in length',
      markup: '<em>x</b>yz',
      props: BODY2,
      drawn: '[14 [14 x]yz]',
    },
    {
      name: 'loses no letter after a tag with attributes',
      markup: '<p class="a b">x</p>yz',
      props: BODY2,
      drawn: '[14 [14 x]yz]',
    },
    {
      name: 'breaks the line at its first <br> only',
      markup: '<p>a<br>b<br>c</p>',
      props: BODY2,
      drawn: '[14 a\nb[14 c]]',
    },
    { name: 'draws an unknown tag like the text around', markup: '<B>x</B>', drawn: '[13 [13 x]]' },
    {
      name: 'drops what the tags of the caller lack',
      markup: '<B>x</B>y',
      props: { parserDictionary: PRICES },
      drawn: '[13 y]',
    },
    { name: 'finds no tag called constructor', markup: '<constructor>x</constructor>', drawn: '[13 [13 x]]' },
    { name: 'reads a "<" without ">" as text', markup: '<b>x</b> 5 < 6', drawn: '[13 [10 x] 5 < 6]' },
  ];
  it.each(cases)('$name', async ({ markup, props, drawn }) => {
    expect(await draw(markup, props)).toBe(drawn);
  });

  const lists = [
    { name: 'numbers', markup: '<ol>Note<li>a</li><li>b</li></ol>', ordered: ['1. ', '2. '], dots: 1 },
    { name: 'dots', markup: '<ul><li>a</li><li>b</li></ul>', ordered: [], dots: 2 },
  ];
  it.each(lists)('draws the items of a list with $name', async ({ markup, ordered, dots }) => {
    await render(transformStringToJsx(markup, {}, 'view'));
    expect(screen.queryAllByTestId('orderedList').map(({ props }) => props.children)).toEqual(ordered);
    expect(screen.queryAllByTestId('unOrderedList')).toHaveLength(dots);
    expect(screen.getByText('b')).toBeTruthy();
  });
});
