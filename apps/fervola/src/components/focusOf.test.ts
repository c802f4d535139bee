import { focusOf } from './focusOf';

it.each([
  { name: 'the first row in view', row: ['PRIMARY_FOCUS', true, true], focus: 'PRIMARY_FOCUS' },
  { name: 'a restaurant below a heading', row: ['SECONDARY_FOCUS', true, false], focus: 'PRIMARY_FOCUS' },
  { name: 'a restaurant below another', row: ['SECONDARY_FOCUS', true, true], focus: 'SECONDARY_FOCUS' },
  { name: 'a row under another screen', row: ['PRIMARY_FOCUS', false, false], focus: 'UNFOCUSSED' },
])('gives $name its share of attention', ({ row, focus }) => {
  expect(focusOf(...(row as Parameters<typeof focusOf>))).toBe(focus);
});
