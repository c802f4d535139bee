import { decodeHTMLEntities } from '@storefront/ui-kit/format/decodeHTMLEntities';
import { checkIsBlockedByCustomer, getChatBlockedData, getSnackbarText } from './blocking';
import { getOrderCtaText } from './getOrderCtaText';
import { readStoryData } from './readStoryData';

it.each([
  { orderType: 'DIGITAL', orderStatus: 'DELIVERED', text: 'Download Now' },
  { orderType: 'APPOINTMENT', orderStatus: 'ACCEPTED', text: 'Track booking here' },
  { orderType: 'APPOINTMENT', orderStatus: 'CANCELLED', text: 'Track refund here' },
  { orderType: 'DIGITAL', orderStatus: 'IN_TRANSIT', text: 'Track order here' },
  { orderType: 'SOMETHING_NEW', orderStatus: 'PENDING', text: 'Track order here' },
])('of an order $orderType, $orderStatus: $text', ({ text, ...order }) => {
  expect(getOrderCtaText(order)).toBe(text);
});

it.each([
  { name: 'an escaped entity stays one', given: '&amp;lt;', text: '&lt;' },
  { name: 'but those below "&amp;" are read twice', given: '&amp;copy;', text: '©' },
  { name: 'others pass', given: '&QUOT;&#39;', text: '&QUOT;&#39;' },
])('$name', ({ given, text }) => {
  expect(decodeHTMLEntities(given)).toBe(text);
});

it.each([
  {
    name: 'a story',
    data: '{"slug":"kiln-and-co","storyId":"a/b"}',
    is: { slug: 'kiln-and-co', storyId: 'a/b' },
  },
  { name: 'another site', data: '{"slug":"other.example/","storyId":"1"}', is: undefined },
  { name: 'no story', data: '{"slug":"kiln-and-co"}', is: undefined },
  { name: 'no JSON', data: 'kiln-and-co', is: undefined },
  { name: 'nothing at all', data: undefined, is: undefined },
])('a card leads to $name: $is', ({ data, is }) => {
  expect(readStoryData(data)).toEqual(is);
});

it.each([
  {
    blockedBy: ['STORE', 'CUSTOMER'],
    byCustomer: true,
    said: /you've blocked/,
    stands: 'You blocked this store',
  },
  { blockedBy: ['STORE'], byCustomer: false, said: /to this seller$/, stands: '' },
  { blockedBy: [], byCustomer: false, said: /^$/, stands: undefined },
])('blocked by $blockedBy', ({ blockedBy, byCustomer, said, stands }) => {
  const blockedInfo = { blockedBy };
  expect(checkIsBlockedByCustomer(blockedInfo)).toBe(byCustomer);
  expect(getSnackbarText(blockedInfo)).toMatch(said);
  expect(getChatBlockedData({ blockedInfo }, byCustomer)?.blockedText).toBe(stands);
});
