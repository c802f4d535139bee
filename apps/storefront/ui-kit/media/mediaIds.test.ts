import { hasHttpUrlScheme } from './mediaIds';

it.each([
  ['https://shop.example', true],
  [' HTTP://shop.example', true],
  ['shop.example?next=https://other.example', false],
  ['javascript:alert(1)//https://shop.example', false],
  ['   ', false],
  [undefined, false],
])('"%s" is a web address: %s', (link, expected) => {
  expect(hasHttpUrlScheme(link)).toBe(expected);
});
