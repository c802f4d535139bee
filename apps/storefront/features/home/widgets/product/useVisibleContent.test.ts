import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { Dimensions } from 'react-native';
import { useVisibleContent } from './useVisibleContent';

const WINDOW = Dimensions.get('window').height;

let answer = () => {};
const place = { top: 0, height: 200 };
const content = {
  current: {
    measureInWindow(report: (x: number, y: number, width: number, height: number) => void) {
      const { top, height } = place;
      answer = () => report(0, top, 100, height);
    },
  },
} as never;

const draw = (isParentVisible: boolean, scrollPos?: number) =>
  renderHook(useVisibleContent, { initialProps: { isParentVisible, scrollPos, content } });
const measured = () => act(async () => answer());

it.each([
  { name: 'whole on the first page', scrollPos: 0, top: WINDOW - 200, isSeen: true },
  { name: 'cut by the lower edge', scrollPos: 0, top: WINDOW - 199, isSeen: false },
  {
    name: 'below, and scrolled as far as its lower edge',
    scrollPos: WINDOW + 1,
    top: WINDOW - 199,
    isSeen: true,
  },
  { name: 'in a list that says nothing of its scrolling', scrollPos: undefined, top: 0, isSeen: false },
])('$name', async ({ scrollPos, top, isSeen }) => {
  place.top = top;
  answer = () => {};
  const { result } = await draw(true, scrollPos);
  await measured();
  expect(result.current).toBe(isSeen);
});

it('is seen anew after its row was away, and not by a measurement that comes late', async () => {
  place.top = 0;
  const { result, rerender } = await draw(true, 0);
  await rerender({ isParentVisible: false, scrollPos: 0, content });
  await measured();
  expect(result.current).toBe(false);

  await rerender({ isParentVisible: true, scrollPos: 0, content });
  await measured();
  expect(result.current).toBe(true);
  await rerender({ isParentVisible: false, scrollPos: 0, content });
  expect(result.current).toBe(false);
});
