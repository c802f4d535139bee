import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentType, type ReactNode, use } from 'react';
import { type HostInstance, ScrollView, StyleSheet, View } from 'react-native';
import { InView } from '../viewport/InView';
import { IOScrollView } from '../viewport/IOScrollView';
import { ViewableItemsContext, ViewableItemsContextProvider } from './ViewableItemsContext';
import { WidgetAnimator } from './WidgetAnimator';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

// Tests lay nothing out, so the marquee's position is set here.
let top = 0;
let left = 0;
(View.prototype as HostInstance).measureInWindow = function (this: { props: { testID?: string } }, answer) {
  answer(this.props.testID ? left : 0, top, 100, 50);
} as HostInstance['measureInWindow'];
beforeEach(() => {
  top = 0;
});

let report: (isViewable: boolean, id?: string) => Promise<void>;

function Feed(props: { isLTR?: boolean; animate?: boolean }) {
  const { onViewableItemsChanged } = use(ViewableItemsContext);
  report = (isViewable, id = 'cards') =>
    act(async () => onViewableItemsChanged({ changed: [{ item: { id }, isViewable }], viewableItems: [] }));
  return (
    <WidgetAnimator widgetId="cards" dividerWidth={10} speed={10} {...props}>
      <View testID="cards" />
    </WidgetAnimator>
  );
}

type Start = { isLTR?: boolean; animate?: boolean; list?: ComponentType<{ children: ReactNode }> };

async function start({ list: List = ScrollView, ...props }: Start, width = 100) {
  await renderWithTheme(
    <ViewableItemsContextProvider>
      <List>
        <Feed {...props} />
      </List>
    </ViewableItemsContextProvider>,
  );
  await passTime(200);
  await layOut(width);
}

const copy = () => screen.getAllByTestId('cards')[0]?.parent;
const layOut = (width: number) => {
  const first = copy();
  if (!first) throw new Error('No cards');
  return fireEvent(first, 'layout', { nativeEvent: { layout: { width, height: 50 } } });
};
const offset = () => Math.round(StyleSheet.flatten(copy()?.parent?.props.style).transform[0].translateX);
const near = (value: number) => expect(Math.abs(offset() - value)).toBeLessThanOrEqual(3);

// One pass moves 100 pixels per second.
it('rests out of sight and goes on where it was, round after round', async () => {
  await start({});
  expect(screen.getAllByTestId('cards', { includeHiddenElements: true })).toHaveLength(2);
  await passTime(500);
  near(-50);

  await report(false);
  await passTime(5000);
  near(-50);
  await report(true, 'another');
  await passTime(100);
  near(-50);

  await report(true);
  await passTime(250);
  near(-75);
  await report(true);
  await passTime(750);
  near(-50);
  await passTime(1000);
  near(-50);
});

it('goes by the width of the cards that came later', async () => {
  await start({});
  await passTime(500);
  await layOut(200);
  near(-100);
  await passTime(500);
  near(-150);
});

it('waits below the window, whatever else would have it move', async () => {
  top = 5000;
  await start({ list: IOScrollView });
  await report(true);
  await passTime(500);
  expect(offset()).toBe(0);
});

it('tells a card that drifts into sight', async () => {
  const onChange = jest.fn();
  left = 5000;
  await renderWithTheme(
    <WidgetAnimator speed={10}>
      <InView testID="cards" onChange={onChange} />
    </WidgetAnimator>,
  );
  await passTime(200);
  await layOut(200);
  await passTime(500);
  expect(onChange).not.toHaveBeenCalled();
  left = 0;
  await passTime(1200);
  expect(onChange).toHaveBeenCalledWith(true);
});

// An ordinary list never reports its scrolling.
it('moves anywhere in an ordinary list', async () => {
  top = 5000;
  await start({});
  await passTime(500);
  near(-50);
});

it('moves to the right when asked to', async () => {
  await start({ isLTR: true });
  near(-100);
  await report(false);
  await report(true);
  await passTime(900);
  near(-10);
  await passTime(200);
  near(-90);
});

it.each([
  { name: 'told not to move', props: { animate: false }, width: 100 },
  { name: 'empty', props: {}, width: 10 },
])('stands still when $name', async ({ props, width }) => {
  await start(props, width);
  await report(false);
  await report(true);
  await passTime(500);
  expect(offset()).toBe(0);
  expect(screen.getAllByTestId('cards', { includeHiddenElements: true })).toHaveLength(1);
});
