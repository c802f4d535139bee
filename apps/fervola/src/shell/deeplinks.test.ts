import { getIdFromLink, getMetaMap, getScreenNameAndProps, parseUrl } from './deeplinks';

describe('parseUrl', () => {
  const cases = [
    {
      name: 'path parts',
      url: 'dovezuzavozo://details/12/true',
      parsed: { screenName: 'details', subscreens: ['12', 'true'], queryParams: {} },
    },
    {
      name: 'a query after the screen',
      url: 'dovezuzavozo://buydeal?restaurantId=5&date=2024-01-02',
      parsed: {
        screenName: 'buydeal',
        subscreens: [],
        queryParams: { restaurantId: '5', date: '2024-01-02' },
      },
    },
    {
      name: 'a query parted by commas',
      url: 'dovezuzavozo://home?a=1,b=2',
      parsed: { screenName: 'home', subscreens: [], queryParams: { a: '1', b: '2' } },
    },
    {
      name: 'colons and equals signs in a value',
      url: 'dovezuzavozo://cart?ticketCtx={"a":1}&code=x==&dealCategory=X',
      parsed: {
        screenName: 'cart',
        subscreens: [],
        queryParams: { ticketCtx: '{"a":1}', code: 'x==', dealCategory: 'X' },
      },
    },
    {
      name: 'a slash in a value, which starts a new part',
      url: 'dovezuzavozo://home?a=1/2?b=3',
      parsed: { screenName: 'home', subscreens: ['2'], queryParams: { b: '3' } },
    },
    {
      name: 'no scheme',
      url: 'home',
      parsed: { screenName: undefined, subscreens: undefined, queryParams: {} },
    },
  ];

  it.each(cases)('reads $name', ({ url, parsed }) => expect(parseUrl(url)).toEqual(parsed));
});

it('names the parts of the path after the screen’s pattern', () => {
  expect(getScreenNameAndProps('dovezuzavozo://collectiondetails/345')).toEqual({
    screenName: 'collectiondetails',
    extraProps: { collectionId: '345' },
  });
  expect(getScreenNameAndProps('dovezuzavozo://constructor/1')?.extraProps).toEqual({});
});

it('finds the first number of a link', () => {
  expect(getIdFromLink('dovezuzavozo://collectiondetails/345?x=9')).toBe('345');
  expect(getIdFromLink('dovezuzavozo://home')).toBeNull();
});

it('leaves filters out of the meta map, unless they are empty', () => {
  expect(getMetaMap('dovezuzavozo://x/1?tags=a&isFiltered=1&city=2')).toEqual({ city: '2' });
  expect(getMetaMap('dovezuzavozo://x/1?tags=&city=2')).toEqual({ tags: '', city: '2' });
});
