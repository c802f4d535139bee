import { checkColor } from './storeColors';

it.each([
  ['#FFFFFF', '#919191'],
  ['#FCCD16', '#b68700'],
  ['FCCD16', 'b68700'],
  ['#B52A6B', '#B52A6B'],
  ['#000', '#000000'],
  // Three digits are valid, too, and this colour is too light for white text.
  ['#fff', '#919191'],
  ['saffron', 'saffron'],
  ['', ''],
])('makes %s readable as %s', (given, readable) => {
  expect(checkColor(given)).toBe(readable);
});
