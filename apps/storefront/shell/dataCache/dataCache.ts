import { CancelledError, notifyManager } from '@tanstack/react-query';
import { wasRefused } from '../api/wasRefused';
import { Logger } from '../Logger';
import type { Change, Refreshed } from './defineChange';
import type { Resource } from './defineEndpoint';
import { FAILURE_HOLDS } from './failureHolds';
import {
  client,
  EarlyStep,
  isForgotten,
  land,
  lastChanges,
  noteOrigin,
  origins,
  outdate,
  queryOf,
  tick,
} from './results';

export { resetData } from './results';

export const queryOptions = <Result>(resource: Resource<Result>) => ({
  queryKey: [resource.key],
  queryFn: async () => {
    const answer = await fetchNow(resource);
    // A newer answer or write may have arrived since.
    return readData(resource) ?? answer ?? null;
  },
});

/** The cached result, or undefined; never fetches. */
export function readData<Result>(resource: Resource<Result>): Result | undefined {
  return client.getQueryData<Result>([resource.key]);
}

/** The first value that `look` finds in any cached result. */
export function findData<Found>(look: (result: unknown) => Found | undefined): Found | undefined {
  for (const { state } of client.getQueryCache().getAll()) {
    const found = look(state.data);
    if (found !== undefined) return found;
  }
}

/** Fetches in any case. After a failure the cache stays as it was. */
export async function fetchNow<Result>(resource: Resource<Result>): Promise<Result> {
  const asked = tick();
  noteOrigin(resource);
  const answer = await resource.fetch();
  return land(resource, answer, { asked, landed: tick(), isChange: false });
}

/** Fetches unless there is a fresh result; waits for a request that is already under way. */
export async function fetchData<Result>(resource: Resource<Result>): Promise<Result> {
  const asked = tick();
  try {
    return (await client.fetchQuery(queryOptions(resource))) as Result;
  } catch (error) {
    // The result was invalidated during the request, whose answer no longer counts.
    if (error instanceof CancelledError && !isForgotten(asked)) return fetchData(resource);
    throw error;
  }
}

/** Starts a request before its readers are mounted. Readers also get its failure. */
export function prefetchData(resource: Resource<unknown>) {
  const { status, errorUpdatedAt = 0 } = queryOf(resource.key)?.state ?? {};
  if (status === 'error' && Date.now() - errorUpdatedAt < FAILURE_HOLDS) return;
  fetchData(resource).catch(Logger.recordError);
}

/** Stores a result as if the server had just sent it. */
export function writeData<Result>(
  resource: Resource<Result>,
  next: Result | ((held: Result | undefined) => Result),
) {
  const result = next instanceof Function ? next(readData(resource)) : next;
  const now = tick();
  land(resource, result, { asked: now, landed: now, isChange: true });
}

/**
 * Changes something on the server. The expected result shows at once, and is taken back if the server
 * refuses. After a lost answer the server is asked for the current state: if the change was made, the call
 * resolves with undefined, otherwise it fails. Changes of the same thing are sent one by one, in the
 * shopper's order.
 */
export function sendChange<Answer>(change: Change<Answer>): Promise<Answer | undefined> {
  const asked = tick();
  const step = new EarlyStep(change);
  const things = [change.key, ...step.things];
  const earlier = things.flatMap(thing => lastChanges.get(thing) ?? []);
  const send = () => sendNow(change, step, asked);
  const sending = earlier.length ? Promise.allSettled(earlier).then(send) : send();

  for (const thing of things) lastChanges.set(thing, sending);
  const end = () => {
    for (const thing of things) if (lastChanges.get(thing) === sending) lastChanges.delete(thing);
  };
  sending.then(end, end);
  return sending;
}

async function sendNow<Answer>(change: Change<Answer>, step: EarlyStep, asked: number) {
  // The change had to wait, and its shopper has signed out meanwhile.
  if (isForgotten(asked)) throw new CancelledError();
  const { key, shape, rewrites, refreshes } = change;
  try {
    const answer = await change.send();
    return notifyManager.batch(() => {
      step.takeBack();
      const arrival = { asked, landed: tick(), isChange: true };
      const result = land<Answer>({ key, shape, rewrites }, answer, arrival);
      if (!isForgotten(asked)) refreshes.forEach(refresh);
      return result;
    });
  } catch (failure) {
    if (isForgotten(asked)) throw failure;
    const touched = [...step.rewrites.map(({ resource }) => resource), ...refreshes];
    if (wasRefused(failure)) {
      step.takeBack();
      touched.forEach(refresh);
      throw failure;
    }
    await Promise.all(touched.map(askAnew));
    const isMade = step.isTold();
    step.takeBack();
    if (!isMade) throw failure;
  }
}

async function askAnew(target: Refreshed) {
  if (!('fetch' in target)) return refresh(target);
  outdate(target.key);
  await fetchNow(target).catch(Logger.recordError);
}

const keysOf = (target: Refreshed) =>
  'key' in target
    ? [target.key]
    : [...origins.values()].filter(({ endpoint }) => endpoint === target.endpoint).map(({ key }) => key);

/**
 * Has results fetched again: at once if they are on the screen, where they stay meanwhile; otherwise when
 * they are next read.
 */
export async function refresh(target: Refreshed) {
  const keys = keysOf(target);
  for (const key of keys) outdate(key);
  await Promise.all(keys.map(key => client.refetchQueries({ queryKey: [key], exact: true, type: 'active' })));
}

/** Whether the cached result may be wrong, as it was marked as outdated and not fetched since. */
export const isInDoubt = (resource: Resource<unknown>) => queryOf(resource.key)?.state.isInvalidated === true;

/**
 * Marks a result as invalid: readers wait until it has been fetched again. If that fails, they get the old
 * one back.
 */
export const invalidate = (target: Refreshed) => {
  for (const key of keysOf(target)) outdate(key, true);
};

/**
 * Called when the shopper retries after an error. Failed reads may be tried again at once. If drawing failed
 * instead, its cause may be in the data, so the results that the view had read are fetched again.
 */
export function forgetFailure(failure: unknown) {
  const queries = client.getQueryCache().getAll();
  const isOfRead = queries.some(({ state }) => state.error === failure);
  for (const query of queries) {
    if (query.state.status === 'error' && query.state.data === undefined) query.reset();
    // Results without readers may be those of the failed view, which is unmounted.
    else if (!isOfRead && !query.getObserversCount()) outdate(query.queryKey[0] as string, true);
  }
}
