import { APP_REDIRECT_URI, filledIn, isReturnAddress } from './paymentRedirect';

const cases = [
  { name: 'the return address', url: `${APP_REDIRECT_URI}?order_id=1&order_token=2`, isReturn: true },
  { name: 'without what the gateway fills in', url: `${APP_REDIRECT_URI}/`, isReturn: true },
  {
    name: 'a page that names it in its own query',
    url: `https://gateway.example/pay?back=${APP_REDIRECT_URI}?order_id=1`,
    isReturn: false,
  },
  { name: 'a longer path', url: `${APP_REDIRECT_URI}ed`, isReturn: false },
  {
    name: 'another host',
    url: APP_REDIRECT_URI.replace('https://', 'https://evil.example/'),
    isReturn: false,
  },
];

it.each(cases)('takes $name for the return: $isReturn', ({ url, isReturn }) => {
  expect(isReturnAddress(url)).toBe(isReturn);
});

it('knows braces that the gateway has left', () => {
  expect(['{order_id}', '', null, 'txn-1'].map(filledIn)).toEqual([undefined, undefined, undefined, 'txn-1']);
});
