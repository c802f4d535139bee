import { hashKey } from '@tanstack/react-query';
import type { Endpoint, Resource, Rewrite } from './defineEndpoint';
import type { AnyShape, Shape } from './Entity';

/** One request that changes something on the server; `sendChange` sends it. */
export type Change<Answer> = {
  key: string;
  send: () => Promise<Answer>;
  shape?: AnyShape;
  expected?: unknown;
  rewrites?(answer: unknown): Rewrite[];
  refreshes: Refreshed[];
};

/** A result, or those of an endpoint for all arguments. */
export type Refreshed = Resource<unknown> | Pick<Endpoint<never, unknown>, 'endpoint'>;

type Definition<Args extends unknown[], Answer> = {
  name: string;
  /** Of the cached result that the answer replaces, such as the cart's after an update of the cart. */
  key?: (...args: Args) => string;
  send: (...args: Args) => Promise<Answer>;
  shape?: Shape<Answer>;
  /**
   * What the answer will say, as far as anybody can tell. The app shows it, and what `rewrites` makes of it, until
   * the server has answered.
   */
  expects?: (...args: Args) => Partial<Answer>;
  /** The other cached results that the change alters. Applied twice, a rule must give the same as once. */
  rewrites?: (answer: Partial<Answer>, ...args: Args) => Rewrite[];
  /** What to ask the server for again afterwards, whatever became of the change. */
  refreshes?: (...args: Args) => Refreshed[];
};

export function defineChange<Args extends unknown[], Answer>({
  name,
  key,
  send,
  shape,
  expects,
  rewrites,
  refreshes,
}: Definition<Args, Answer>): (...args: Args) => Change<Answer> {
  return (...args) => ({
    key: key ? key(...args) : `${name} ${hashKey(args)}`,
    send: () => send(...args),
    shape: shape as AnyShape | undefined,
    expected: expects?.(...args),
    rewrites: rewrites && (answer => rewrites(answer as Partial<Answer>, ...args)),
    refreshes: refreshes?.(...args) ?? [],
  });
}
