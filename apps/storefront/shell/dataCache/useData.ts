import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { fetchData, queryOptions } from './dataCache';
import type { Resource } from './defineEndpoint';
import { FAILURE_HOLDS } from './failureHolds';
import { client, FRESH_FOR, queryOf } from './results';

/**
 * Reads a result, and suspends while it is missing or invalid: the nearest `Suspense` shows its placeholder,
 * and a failure goes to the nearest error boundary. A stale result shows at once and is refreshed in the
 * background; if that fails, it stays.
 */
export function useData<Result>(resource: Resource<Result>): Result {
  const { data, status, error, errorUpdatedAt } = useQuery(
    { ...queryOptions(resource), notifyOnChangeProps: ['data', 'status'] },
    client,
  );

  const shown = useRef<string>(undefined);
  useEffect(() => {
    shown.current = resource.key;
  });

  const waitsForFresh =
    resource.waitWhenStale &&
    shown.current !== resource.key &&
    status === 'success' &&
    queryOf(resource.key)?.isStaleByTime(FRESH_FOR);
  if (status === 'pending' || waitsForFresh) throw fetchData(resource);
  if (data === undefined) {
    if (Date.now() - errorUpdatedAt < FAILURE_HOLDS) throw error;
    throw fetchData(resource);
  }
  return data as Result;
}
