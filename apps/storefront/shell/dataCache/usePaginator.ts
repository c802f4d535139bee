import { useCallback } from 'react';
import { fetchNow } from './dataCache';
import type { Endpoint } from './defineEndpoint';

/**
 * Fetches a further page of a list, which the endpoint joins to the first; nothing without `params`. It stays the same
 * function as long as they say the same.
 */
export function usePaginator<Params extends { cursor?: string }, Page>(
  endpoint: Endpoint<[Params], Page>,
  params: Omit<Params, 'cursor'> | null | undefined,
) {
  const known = params && JSON.stringify(params);
  const fetchPage = useCallback(
    (cursor: string) => fetchNow(endpoint({ ...JSON.parse(known || '{}'), cursor } as Params)),
    [endpoint, known],
  );
  return known ? fetchPage : undefined;
}
