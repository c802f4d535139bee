import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { Box } from './Box';
import { Display } from './Display';
import { getScreenSize, type ScreenMap, ScreenSize } from './ScreenSize';
import { Stack } from './Stack';
import { useSelectScreen } from './useSelectScreen';

const Probe = ({ map }: { map: ScreenMap<unknown> }) => (
  <Text testID="selected">{JSON.stringify(useSelectScreen(map))}</Text>
);

const resize = (width: number) => {
  const window = { width, height: 800, scale: 1, fontScale: 1 };
  return act(async () => Dimensions.set({ window, screen: window }));
};
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

beforeEach(() => resize(390));

it.each([
  [300, 'xs'],
  [301, 'sm'],
  [600, 'sm'],
  [900, 'md'],
  [901, 'lg'],
])('a window %i wide is of size %s', (width, size) => {
  expect(getScreenSize(width)).toBe(size);
});

describe('useSelectScreen', () => {
  const selected = () => screen.getByTestId('selected').props.children;

  it('follows the window, without falling back to a smaller size', async () => {
    await render(<Probe map={{ md: 'tablet', default: 'other' }} />);
    expect(selected()).toBe('"other"');
    await resize(768);
    expect(selected()).toBe('"tablet"');
    await resize(1200);
    expect(selected()).toBe('"other"');
  });

  it.each([0, false, ''])('takes %j for an entry', async entry => {
    await render(<Probe map={{ sm: entry, default: 'other' }} />);
    expect(selected()).toBe(JSON.stringify(entry));
  });
});

describe('Display', () => {
  const { Normal, Medium, Large } = ScreenSize;
  it.each([
    { bounds: { lt: Medium }, shownAt: [390, 768] },
    { bounds: { gt: Medium }, shownAt: [768, 1200] },
    { bounds: { gt: Normal, lt: Medium }, shownAt: [390, 768] },
    { bounds: { eq: Large }, shownAt: [1200] },
    { bounds: {}, shownAt: [390, 768, 1200] },
  ])('with $bounds shows at $shownAt', async ({ bounds, shownAt }) => {
    await render(
      <Display {...bounds}>
        <Text>offer</Text>
      </Display>,
    );
    const seen = [];
    for (const width of [390, 768, 1200]) {
      await resize(width);
      if (screen.queryByText('offer')) seen.push(width);
    }
    expect(seen).toEqual(shownAt);
  });
});

describe('Box', () => {
  it('turns its layout properties into style, under the caller’s', async () => {
    await render(<Box testID="box" direction="row" ph="space-medium" mt={4} style={{ marginTop: 6 }} />);
    expect(styleOf('box')).toMatchObject({ flexDirection: 'row', paddingHorizontal: 16, marginTop: 6 });
  });

  it('draws nothing where its display is none', async () => {
    await render(<Box testID="box" display={{ lg: 'none', default: 'flex' }} />);
    expect(screen.queryByTestId('box')).toBeTruthy();
    await resize(1200);
    expect(screen.queryByTestId('box')).toBeNull();
  });
});

describe('Stack', () => {
  it('keeps its element children only, and vanishes without any', async () => {
    const children = ['stray text', null, <Text key="one">one</Text>];
    const { rerender } = await render(<Stack testID="stack">{children}</Stack>);
    expect(screen.queryByText('stray text')).toBeNull();
    expect(screen.getByText('one')).toBeTruthy();

    await rerender(<Stack testID="stack">{['stray text', false]}</Stack>);
    expect(screen.queryByTestId('stack')).toBeNull();
  });

  it('draws a divider between neighbours alone', async () => {
    await render(
      <Stack divider={({ index }) => <Text>{`divider ${index}`}</Text>}>
        <Text>one</Text>
        <Text>two</Text>
        <Text>three</Text>
      </Stack>,
    );
    expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
      'one',
      'divider 0',
      'two',
      'divider 1',
      'three',
    ]);
  });
});
