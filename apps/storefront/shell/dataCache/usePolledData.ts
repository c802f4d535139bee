import { useQuery } from '@tanstack/react-query';
import { queryOptions } from './dataCache';
import type { Resource } from './defineEndpoint';
import { client } from './results';

/**
 * Fetches every `interval` milliseconds while the component is mounted and `isShown`; returns the latest
 * result.
 */
export function usePolledData<Result>(
  resource: Resource<Result>,
  interval: number,
  isShown = true,
): Result | undefined {
  const { data } = useQuery(
    {
      ...queryOptions(resource),
      enabled: isShown,
      refetchInterval: interval,
      notifyOnChangeProps: ['data'],
    },
    client,
  );
  return data as Result | undefined;
}
