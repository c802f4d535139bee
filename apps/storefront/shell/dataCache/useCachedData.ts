import { useQueries, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { queryOptions } from './dataCache';
import type { Resource } from './defineEndpoint';
import { client } from './results';

const options = <Result>(resource: Resource<Result>) => ({
  ...queryOptions(resource),
  enabled: false,
  notifyOnChangeProps: ['data' as const],
});

/** The cached result, or undefined. Follows every change, but never fetches. */
export function useCachedData<Result>(resource: Resource<Result>): Result | undefined {
  const { data } = useQuery(options(resource), client);
  return data as Result | undefined;
}

/**
 * The cached result, or undefined. Fetches it at the first use, for another key, and after a login has emptied the
 * cache. Unlike `useData` it never suspends, and leaves failures to the caller.
 */
export function useFetchedData<Result>(
  resource: Resource<Result>,
  onFailure: (failure: unknown) => void,
): Result | undefined {
  const { data, error, isFetching } = useQuery(
    { ...queryOptions(resource), retryOnMount: true, notifyOnChangeProps: ['data', 'error', 'isFetching'] },
    client,
  );
  // While it is fetched again, the failure is that of an earlier request.
  const failure = isFetching ? null : error;
  const tell = useEffectEvent(onFailure);
  useEffect(() => {
    if (failure) tell(failure);
  }, [failure]);
  return data as Result | undefined;
}

/** `useCachedData` for several results. */
export const useCachedList = <Result>(resources: Resource<Result>[]) =>
  useQueries({ queries: resources.map(options) }, client).map(({ data }) => data as Result | undefined);
