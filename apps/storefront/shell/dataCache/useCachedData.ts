import { useQueries, useQuery } from '@tanstack/react-query';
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

/** `useCachedData` for several results. */
export const useCachedList = <Result>(resources: Resource<Result>[]) =>
  useQueries({ queries: resources.map(options) }, client).map(({ data }) => data as Result | undefined);
