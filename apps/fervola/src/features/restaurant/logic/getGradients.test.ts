import { getGradients } from './getGradients';

it('keeps the server’s order, and completes what it leaves out', () => {
  expect(
    getGradients({
      __typename: 'ColorMap',
      textBackgroundRight: 'b',
      headerRibbonTopLeft: '',
      textBackgroundLeft: 'a',
    }),
  ).toEqual({ ribbonGradient: ['#F89A4B', '#F25C50', '#FC8491'], textualGradient: ['b', 'a'] });
  expect(getGradients(null).textualGradient).toHaveLength(4);
});
