import { useQuery } from '@tanstack/react-query';
import { queryOptions } from './dataCache';
import type { Resource } from './defineEndpoint';
import { client } from './results';

/** The cached result, or undefined. Follows every change, but never fetches. */
export function useCachedData<Result>(resource: Resource<Result>): Result | undefined {
  const { data } = useQuery(
    { ...queryOptions(resource), enabled: false, notifyOnChangeProps: ['data'] },
    client,
  );
  return data as Result | undefined;
}
