import { hashKey } from '@tanstack/react-query';
import type { AnyShape, Shape } from './Entity';

/** What one endpoint gives for one set of arguments: the thing that is read, fetched, written and invalidated. */
export type Resource<Result> = {
  endpoint: string;
  key: string;
  fetch: () => Promise<Result>;
  shape?: AnyShape;
  rewrites?(answer: Result): Rewrite[];
  waitWhenStale: boolean;
  isKept: boolean;
};

/** Made by `rewrite`. */
export type Rewrite = { resource: Resource<unknown>; rule: (held: unknown) => unknown };

type Definition<Args extends unknown[], Result> = {
  name: string;
  /**
   * By default name and arguments make the key. Give one where an argument makes no other result, where endpoints
   * share one, and where the host knows it: `initialState` brings results by their keys.
   */
  key?: (...args: Args) => string;
  fetch: (...args: Args) => Promise<Result>;
  shape?: Shape<Result>;
  /** The other cached results that an answer changes. Applied twice, a rule must give the same as once. */
  rewrites?: (answer: Result, ...args: Args) => Rewrite[];
  /** A reader that opens on a stale result waits for the fresh one instead of showing the stale one meanwhile. */
  waitWhenStale?: boolean;
  /** The result stays although nobody reads it: for small ones that know more than the lists around them. */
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

/** One entry of `rewrites`. A rule that returns nothing leaves the result as it is. */
export function rewrite<Result>(
  resource: Resource<Result>,
  rule: (held: Result | undefined) => Result | undefined,
): Rewrite {
  return { resource, rule } as unknown as Rewrite;
}
