import { placeTooltip } from './placeTooltip';

const window = { width: 390, height: 844 };
const bubble = { width: 100, height: 40 };
const at = (x: number, y: number) => ({ x, y, width: 24, height: 24 });

describe('placeTooltip', () => {
  it.each([
    { name: 'below, in the middle', placement: 'BOTTOM', anchor: at(183, 400), is: ['BOTTOM', 145, 432, 50] },
    { name: 'above', placement: 'TOP', anchor: at(183, 400), is: ['TOP', 145, 352, 50] },
    {
      name: 'beside, tops in line',
      placement: 'RIGHT_START',
      anchor: at(100, 400),
      is: ['RIGHT', 132, 396, 16],
    },
    {
      name: 'ends in line, on a wide child',
      placement: 'BOTTOM_END',
      anchor: { ...at(200, 400), width: 80 },
      is: ['BOTTOM', 180, 432, 60],
    },
    {
      name: 'kept in the window at its edge',
      placement: 'BOTTOM',
      anchor: at(360, 400),
      is: ['BOTTOM', 282, 432, 84],
    },
    {
      name: 'above where there is no room below',
      placement: 'BOTTOM',
      anchor: at(183, 810),
      is: ['TOP', 145, 762, 50],
    },
    {
      name: 'below where neither side has room',
      placement: 'RIGHT',
      anchor: { ...at(60, 400), width: 270 },
      is: ['BOTTOM', 145, 432, 50],
    },
  ] as const)('$name', ({ placement, anchor, is }) => {
    const { side, left, top, pointer } = placeTooltip({ placement, anchor, bubble, window, gap: 8 });
    expect([side, left, top, pointer]).toEqual(is);
  });
});
