import { NetworkStatus, type OperationVariables } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { useCallback, useRef, useState } from 'react';
import { STATE_CHANGING_OPERATIONS } from './createClient';
import type { LazyQueryHook } from './operationHooks';
import { useCompletion } from './useCompletion';

const nothing = () => {};

const changesState = ({ definitions }: DocumentNode) =>
  definitions.some(
    definition => 'name' in definition && STATE_CHANGING_OPERATIONS.has(definition.name?.value),
  );

/**
 * A query that a screen runs on demand. Each run asks the server, and cancels the last one, with any page
 * still under way. `onCompleted` gets the whole result after each answer, with all pages so far. With
 * `mergePage` the result belongs to this screen alone, as another one with the same kind of list has other
 * rows. `ahead` is an answer that arrived before the screen, and is shown until the first run.
 * `hasPageFailed` tells that rows are missing at the list's end.
 */
export function useOnDemandQuery<Data, Variables extends OperationVariables>(
  useLazyOperation: LazyQueryHook<Data, Variables>,
  onCompleted: (data: Data) => void = nothing,
  mergePage?: (all: Data, page: Data) => Data,
  ahead?: Data,
) {
  const [execute, { called, observable, data, error, loading, networkStatus }] = useLazyOperation({
    fetchPolicy: mergePage || changesState(useLazyOperation.document) ? 'no-cache' : 'network-only',
  });
  const page = useRef<AbortController>(undefined);
  const [pageState, setPageState] = useState<'done' | 'underway' | 'failed'>('done');
  useCompletion(observable, onCompleted);

  const run = useCallback(
    (variables: Variables) => {
      page.current?.abort();
      page.current = undefined;
      setPageState('done');
      execute({ variables });
    },
    [execute],
  );

  /** Appends a page to the list, or changes the list by `merge`. A failure leaves the list as it is. */
  function loadMore(variables: Partial<Variables>, merge = mergePage) {
    page.current?.abort();
    const own = new AbortController();
    page.current = own;
    const settle = (state: typeof pageState) => page.current === own && setPageState(state);
    setPageState('underway');
    const context = { fetchOptions: { signal: own.signal } };
    const updateQuery = (all: unknown, { fetchMoreResult: next }: { fetchMoreResult: unknown }) =>
      merge?.(all as Data, next as Data) as Data;
    observable.fetchMore({ variables, context, ...(merge && { updateQuery }) }).then(
      () => settle('done'),
      () => settle('failed'),
    );
  }

  // Outside the cache, the client's own flag still says "loading" after a page has failed.
  const isLoading = networkStatus === NetworkStatus.fetchMore ? pageState === 'underway' : loading;
  return {
    run,
    loadMore,
    data: called ? data : ahead,
    error,
    loading: isLoading,
    hasPageFailed: pageState === 'failed',
    networkStatus,
  };
}
