import { stackRows } from './stackRows';

const WIDGETS = {
  small: { type: 'PRODUCT_WIDGET' },
  large: { type: 'PRODUCT_WIDGET', size: 'LARGE' },
  store: { type: 'STORE_WIDGET' },
};
type Kind = keyof typeof WIDGETS;

it.each<{ columns: number; stack: Kind[]; rows: string[] }>([
  { columns: 2, stack: ['small', 'large', 'small', 'store'], rows: ['small large', 'small store'] },
  { columns: 2, stack: ['store', 'small', 'small'], rows: ['store', 'small small'] },
  { columns: 2, stack: ['large', 'small'], rows: ['large', 'small'] },
  { columns: 1, stack: ['small', 'small'], rows: ['small', 'small'] },
  { columns: 3, stack: [], rows: [] },
])('$columns columns of $stack', ({ columns, stack, rows }) => {
  const widgets = stack.map(id => ({ id, ...WIDGETS[id] }));
  expect(stackRows(widgets, columns).map(row => row.map(({ id }) => id).join(' '))).toEqual(rows);
});
