// biome-ignore-all lint/correctness/noComponentHookFactories: each is called once, when its document is read.

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useQuery } from '@apollo/client/react';

/** A hook that asks as soon as its screen mounts. */
export function queryHook<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  return function useOperation(options?: Partial<useQuery.Options<Data, Variables>>) {
    return useQuery(document, { ...options } as useQuery.Options<Data, Variables>);
  };
}

/** A hook that sends the query when its function is called. */
export function lazyQueryHook<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  function useOperation(options?: useLazyQuery.Options<Data, Variables>) {
    return useLazyQuery(document, { ...options });
  }
  return Object.assign(useOperation, { document });
}

export type LazyQueryHook<Data, Variables extends OperationVariables> = ReturnType<
  typeof lazyQueryHook<Data, Variables>
>;
