import { gql, type TypedDocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createClient } from './createClient';
import { lazyQueryHook } from './operationHooks';
import { useOnDemandQuery } from './useOnDemandQuery';

type Listing = { homeListing: { data: string[] } };
const listing: TypedDocumentNode<Listing, { sort: string; pageOffset: string | null }> = gql`
  query homeListing($sort: String, $pageOffset: JSON) {
    homeListing(sort: $sort, pageOffset: $pageOffset) { data }
  }
`;
const mark: TypedDocumentNode<{ markUnmarkFavorite: { success: boolean } }, { favorite: boolean }> = gql`
  query markUnmarkFavorite($favorite: Boolean) {
    markUnmarkFavorite(favorite: $favorite) { success }
  }
`;
const useListing = lazyQueryHook(listing);
const useMark = lazyQueryHook(mark);

const client = createClient({ url: 'http://server/' });
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

/** A server that answers when it is told to, each time naming what was asked. */
function serveListing() {
  const waiting: (() => void)[] = [];
  serveGraphQL({
    homeListing: async ({ variables: { sort, pageOffset } }) => {
      await new Promise<void>(resolve => waiting.push(resolve));
      const data = [`${sort}${pageOffset ? ` ${pageOffset}` : ''}`];
      return { data: { homeListing: { __typename: 'Listing', data } } };
    },
  });
  return { answer: (index: number) => act(async () => waiting[index]?.()) };
}

async function drawListing() {
  const server = serveListing();
  const completed: string[][] = [];
  const { result } = await renderHook(
    () => useOnDemandQuery(useListing, ({ homeListing }) => completed.push(homeListing.data)),
    { wrapper },
  );
  const run = (sort: string) => act(() => result.current.run({ sort, pageOffset: null }));
  const loadMore = (pageOffset: string) => act(() => result.current.loadMore({ pageOffset }));
  return { ...server, completed, run, loadMore };
}

it('completes each run at the server, with equal answers and pages, too', async () => {
  const { answer, completed, run, loadMore } = await drawListing();
  await run('near');
  await answer(0);
  await waitFor(() => expect(completed).toEqual([['near']]));
  await run('near');
  await answer(1);
  await waitFor(() => expect(completed).toEqual([['near'], ['near']]));
  await loadMore('2');
  await answer(2);
  await waitFor(() => expect(completed.slice(2)).toEqual([['near', 'near 2']]));
});

it('drops what a newer run has made old: the run before it, and a page of its list', async () => {
  const { answer, completed, run, loadMore } = await drawListing();
  await run('near');
  await run('cheap');
  await answer(1);
  await answer(0);
  await waitFor(() => expect(completed).toEqual([['cheap']]));

  await loadMore('2');
  await run('best');
  await answer(3);
  await answer(2);
  await loadMore('2');
  await answer(4);
  await waitFor(() => expect(completed).toEqual([['cheap'], ['best'], ['best', 'best 2']]));
});

it('asks the server for each change, also for one that was made before', async () => {
  const requests = serveGraphQL({
    markUnmarkFavorite: () => ({
      data: { markUnmarkFavorite: { __typename: 'Marked', success: true } },
    }),
  });
  const onCompleted = jest.fn();
  const { result } = await renderHook(() => useOnDemandQuery(useMark, onCompleted), { wrapper });
  for (const [index, favorite] of [true, false, true].entries()) {
    await act(() => result.current.run({ favorite }));
    await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(index + 1));
  }
  expect(requests.map(({ variables }) => variables.favorite)).toEqual([true, false, true]);
});

it('keeps the rows of two screens apart, page by page', async () => {
  const { answer } = serveListing();
  const mergePage = (all: Listing, page: Listing) => ({
    homeListing: { data: [...all.homeListing.data, ...page.homeListing.data] },
  });
  const open = () => renderHook(() => useOnDemandQuery(useListing, undefined, mergePage), { wrapper });
  const [below, above] = [await open(), await open()];
  await act(() => below.result.current.run({ sort: 'near', pageOffset: null }));
  await answer(0);
  await act(() => above.result.current.run({ sort: 'cheap', pageOffset: null }));
  await answer(1);
  await act(() => below.result.current.loadMore({ pageOffset: '2' }));
  await answer(2);
  await waitFor(() => expect(below.result.current.data?.homeListing.data).toEqual(['near', 'near 2']));
  expect(above.result.current.data?.homeListing.data).toEqual(['cheap']);
});

it('tells of a page that fails, and can ask for it again', async () => {
  const answers = [['near'], null, ['near 2']];
  serveGraphQL({
    homeListing: () => {
      const data = answers.shift();
      return { data: data ? { homeListing: { __typename: 'Listing', data } } : null };
    },
  });
  const { result } = await renderHook(() => useOnDemandQuery(useListing, undefined, (_, page) => page), {
    wrapper,
  });
  await act(() => result.current.run({ sort: 'near', pageOffset: null }));
  await waitFor(() => expect(result.current.data?.homeListing.data).toEqual(['near']));
  await act(() => result.current.loadMore({ pageOffset: '2' }));
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, hasPageFailed: true }));
  await act(() => result.current.loadMore({ pageOffset: '2' }));
  await waitFor(() => expect(result.current.data?.homeListing.data).toEqual(['near 2']));
  expect(result.current.hasPageFailed).toBe(false);
});
