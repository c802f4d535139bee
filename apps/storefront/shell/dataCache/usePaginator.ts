import { useCallback } from 'react';
import { fetchNow } from './dataCache';
import type { Endpoint } from './defineEndpoint';

/**
 * Returns a function that fetches the next page of a list, which the endpoint appends to the first; without
 * `params` it does nothing. It stays the same function while the values in `params` do.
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
