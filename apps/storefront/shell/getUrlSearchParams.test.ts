import { DORIV_DOMAIN_REGEX } from './constants/addresses';
import { getUrlSearchParams } from './getUrlSearchParams';

it.each([
  ['https://a.b/c', true, {}],
  ['?a=1&&b&c=', true, { a: '1', b: null, c: '' }],
  ['?q=green+tea%21&t=a=b', true, { q: 'green tea!', t: 'a=b' }],
  ['?q=green+tea%21', false, { q: 'green+tea%21' }],
  ['?q=100%&%=1', true, { q: '100%', '%': '1' }],
])('reads %s (decode %s)', (url, decode, params) => {
  expect({ ...getUrlSearchParams(url, decode) }).toEqual(params);
});

it('takes any key for a plain one', () => {
  expect(Object.keys(getUrlSearchParams('?__proto__=1'))).toEqual(['__proto__']);
});

it.each([
  ['tea.doriv.example', true],
  ['doriv.example', false],
  ['tea.dorivXexample', false],
  ['tea.doriv.example.evil.example', false],
])('%s is a store of ours: %s', (host, isOurs) => {
  expect(DORIV_DOMAIN_REGEX.test(host)).toBe(isOurs);
});
