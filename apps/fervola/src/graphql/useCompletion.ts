import type { ObservableQuery, OperationVariables } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';

/**
 * Runs a step for every answer to a query, also for one that equals the last: a redraw would only tell of
 * changes.
 */
export function useCompletion<Data, Variables extends OperationVariables>(
  query: ObservableQuery<Data, Variables>,
  onCompleted: (data: Data) => void,
) {
  const complete = useEffectEvent(onCompleted);
  useEffect(() => {
    const subscription = query.subscribe(({ loading, dataState, data }) => {
      if (!loading && dataState === 'complete') complete(data as Data);
    });
    return () => subscription.unsubscribe();
  }, [query]);
}
