import { fetchNow, invalidate, readData, resetData } from '@storefront/shell/dataCache/dataCache';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fetchSearchResultsApi, SearchResults, SearchSuggestions, STORE } from './search';

const hit = (id: string) => ({ id, name: id, slug: id });
const page = (ids: string, nextPageCursor = '', more = {}) => ({
  results: [{ searchType: STORE, data: [...ids].map(hit), ...more }],
  nextPageCursor,
});
const search = { query: 'cup', searchType: STORE };
const held = () => readData(SearchResults(search));

beforeEach(resetData);

it('asks for stores by keyword, and leaves the page size to the server', async () => {
  const { asked } = serveConsumer({ 'GET /search': page('a'), 'GET /search/suggest': [] });
  await fetchNow(SearchResults({ query: 'cup & co', searchType: 'PRODUCT' }));
  expect(asked).toEqual([
    'GET /search?query=cup%20%26%20co&searchType=STORE&cursor=&pageSize=&queryType=keyword',
  ]);
  expect(SearchSuggestions({ query: 'ab' }).key).toBe('search_suggestions_ab');
});

it.each([
  { name: 'no data', given: undefined, says: 'Failed to fetch the search results' },
  { name: 'a refusal', given: refusal(500, 'Closed today'), says: 'Closed today' },
])('fails for $name', async ({ given, says }) => {
  serveConsumer({ 'GET /search': given });
  await expect(fetchSearchResultsApi({ query: 'cup' })).rejects.toThrow(says);
});

describe('a further page', () => {
  const more = (cursor: string) => fetchNow(SearchResults({ ...search, cursor }));
  const ids = () => held()?.results.map(({ data }) => data.map(({ id }) => id).join(''));

  it('joins the first, which keeps its total, and is known by its own cursor', async () => {
    const { answers } = serveConsumer({ 'GET /search': page('ab', '2', { totalHits: 4 }) });
    await fetchNow(SearchResults(search));
    answers['GET /search'] = page('bc', '3', { totalHits: 1 });
    await more('2');
    expect(ids()).toEqual(['abc']);
    expect(held()).toMatchObject({ nextPageCursor: '3', results: [{ totalHits: 4 }] });

    answers['GET /search'] = { results: [], nextPageCursor: '4' };
    await more('3');
    expect(ids()).toEqual(['abc']);
    expect(held()?.nextPageCursor).toBe('4');
  });

  it('never becomes the whole result when it comes after the search was left', async () => {
    let arrive = (_: unknown) => {};
    const { answers } = serveConsumer({ 'GET /search': page('ab', '2') });
    await fetchNow(SearchResults(search));
    answers['GET /search'] = new Promise(resolve => {
      arrive = resolve;
    });
    const late = more('2');
    invalidate(SearchResults(search));
    answers['GET /search'] = page('xy', '9');
    await fetchNow(SearchResults(search));
    arrive(page('cd', '3'));
    await late;
    expect(ids()).toEqual(['xy']);

    resetData();
    await more('2');
    expect(held()).toBeUndefined();
  });
});
