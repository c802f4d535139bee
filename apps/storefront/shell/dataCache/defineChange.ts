import { hashKey } from '@tanstack/react-query';
import type { Endpoint, Resource, Rewrite } from './defineEndpoint';
import type { AnyShape, Shape } from './Entity';

/** A request that changes something on the server; send it with `sendChange`. */
export type Change<Answer> = {
  key: string;
  send: () => Promise<Answer>;
  shape?: AnyShape;
  expected?: unknown;
  rewrites?(answer: unknown): Rewrite[];
  refreshes: Refreshed[];
};

/** One result, or all results of an endpoint. */
export type Refreshed = Resource<unknown> | Pick<Endpoint<never, unknown>, 'endpoint'>;

type Definition<Args extends unknown[], Answer> = {
  name: string;
  /**
   * The key of the cached result that the answer replaces, such as the cart's after an update of the cart.
   */
  key?: (...args: Args) => string;
  send: (...args: Args) => Promise<Answer>;
  shape?: Shape<Answer>;
  /**
   * The expected answer, as far as it is known. The app shows it, with its `rewrites`, until the server has
   * answered.
   */
  expects?: (...args: Args) => Partial<Answer>;
  /**
   * Other cached results that the change alters. A rule must give the same result when it is applied twice.
   */
  rewrites?: (answer: Partial<Answer>, ...args: Args) => Rewrite[];
  /** What to fetch again afterwards, whether or not the change succeeded. */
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
