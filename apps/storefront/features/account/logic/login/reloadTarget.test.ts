import { DORIV_DOMAIN } from '@storefront/shell/constants/addresses';
import { reloadTarget } from './reloadTarget';

const PAGE = 'https://lamps.example/auth/login';
const STORE_PAGE = `https://lamp-house.${DORIV_DOMAIN}/auth/login`;

it.each([
  [
    'leads back, with the store',
    `${PAGE}?redirectPath=/cart`,
    'lamp house&1',
    '/cart?storeSlug=lamp%20house%261',
  ],
  [
    'joins the path’s own query',
    `${PAGE}?redirectPath=%2Fcart%3Fa%3D1%23bill`,
    'lamps',
    '/cart?a=1&storeSlug=lamps#bill',
  ],
  ['leads back outside of stores', `${PAGE}?redirectPath=/cart`, undefined, '/cart'],
  ['needs no slug on a store’s own host', `${STORE_PAGE}?redirectPath=/cart`, 'lamp-house', '/cart'],
  ['leaves the login page', PAGE, 'lamps', '/?storeSlug=lamps'],
  ['goes to no other site', `${PAGE}?redirectPath=//evil.example`, undefined, '/'],
  ['sees through a backslash', `${PAGE}?redirectPath=/%5Cevil.example`, undefined, '/'],
  ['sees through a line break', `${PAGE}?redirectPath=/%0A/evil.example`, undefined, '/'],
  ['goes to no full address', `${PAGE}?redirectPath=https://evil.example`, undefined, '/'],
  ['runs no script', `${PAGE}?redirectPath=javascript:alert(1)`, undefined, '/'],
])('%s', (_, address, slug, target) => {
  expect(reloadTarget(address, true, slug)).toBe(target);
});

it('stays on any other page', () => {
  expect(reloadTarget('https://lamps.example/about?a=1', true, 'lamps')).toBe(
    'https://lamps.example/about?a=1',
  );
  expect(reloadTarget(PAGE, false, 'lamps')).toBe(PAGE);
});
