import { hashKey } from '@tanstack/react-query';
import type { AnyShape, Shape } from './Entity';

/**
 * The result of one endpoint for one set of arguments, which can be read, fetched, written and invalidated.
 */
export type Resource<Result> = {
  endpoint: string;
  key: string;
  fetch: () => Promise<Result>;
  shape?: AnyShape;
  rewrites?(answer: Result): Rewrite[];
  waitWhenStale: boolean;
  isKept: boolean;
};

/** Created by `rewrite`. */
export type Rewrite = { resource: Resource<unknown>; rule: (held: unknown) => unknown };

type Definition<Args extends unknown[], Result> = {
  name: string;
  /**
   * By default made of the name and the arguments. Give one if an argument doesn't affect the result, if
   * endpoints share a result, or if the host knows the key, as `initialState` contains results by their keys.
   */
  key?: (...args: Args) => string;
  fetch: (...args: Args) => Promise<Result>;
  shape?: Shape<Result>;
  /**
   * Other cached results that an answer changes. A rule must give the same result when it is applied twice.
   */
  rewrites?: (answer: Result, ...args: Args) => Rewrite[];
  /** Readers of a stale result wait for the fresh one, instead of showing the stale one meanwhile. */
  waitWhenStale?: boolean;
  /** Keeps the result without readers: for small ones that are more accurate than the lists around them. */
  isKept?: boolean;
};

export type Endpoint<Args extends unknown[], Result> = ((...args: Args) => Resource<Result>) & {
  readonly endpoint: string;
};

export function defineEndpoint<Args extends unknown[], Result>(
  definition: Definition<Args, Result>,
): Endpoint<Args, Result> {
  const { name, key, fetch, shape, rewrites, waitWhenStale = false, isKept = false } = definition;
  const resourceOf = (...args: Args): Resource<Result> => ({
    endpoint: name,
    key: key ? key(...args) : `${name} ${hashKey(args)}`,
    fetch: () => fetch(...args),
    shape: shape as AnyShape | undefined,
    rewrites: rewrites && (answer => rewrites(answer, ...args)),
    waitWhenStale,
    isKept,
  });
  return Object.assign(resourceOf, { endpoint: name });
}

/** An entry of `rewrites`. If the rule returns undefined, the result doesn't change. */
export function rewrite<Result>(
  resource: Resource<Result>,
  rule: (held: Result | undefined) => Result | undefined,
): Rewrite {
  return { resource, rule } as unknown as Rewrite;
}
