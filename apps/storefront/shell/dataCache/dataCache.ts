import { CancelledError, hashKey, notifyManager, QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import { Logger } from '../Logger';
import { type Arrival, isOutdated } from './Arrival';
import type { Endpoint, Resource } from './defineEndpoint';
import { mapRecords } from './Entity';
import { RecordTable } from './RecordTable';

/** How long a result counts as fresh. */
export const FRESH_FOR = 60_000;
/** A failure is shown, not repeated, when its screen draws again within this time. */
export const FAILURE_HOLDS = 5_000;

// Results stay for the life of the app. Nothing is asked twice on its own: the shopper or the caller tries again.
export const client = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: FRESH_FOR,
      gcTime: Number.POSITIVE_INFINITY,
      retry: false,
      retryOnMount: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      networkMode: 'always',
    },
  },
});

// Readers draw in the turn in which the data change.
notifyManager.setScheduler(queueMicrotask);

export const records = new RecordTable();

/** Key → who asked for it last, and when the result that it holds came. */
const origins = new Map<string, { resource: Resource<unknown>; arrival?: Arrival }>();

let clock = 0;
let lastReset = 0;

export const queryOf = (key: string) => client.getQueryCache().get(hashKey([key]));

export const queryOptions = <Result>(resource: Resource<Result>) => ({
  queryKey: [resource.key],
  queryFn: async () => {
    const answer = await fetchNow(resource);
    // A newer answer or write may hold the place by now.
    return readData(resource) ?? answer ?? null;
  },
});

function noteOrigin(resource: Resource<unknown>, arrival = origins.get(resource.key)?.arrival) {
  origins.set(resource.key, { resource, arrival });
}

/** Changes a cached result; it stays as fresh, or as invalid, as it was. */
function revise(key: string, change: (held: unknown) => unknown) {
  const query = queryOf(key);
  const held = query?.state.data;
  const next = change(held);
  if (next === undefined || next === held) return;
  if (held === undefined) client.setQueryData([key], next);
  else query?.setState({ data: replaceEqualDeep(held, next) });
}

/** Takes an answer or a write in, and brings every cached result that it touches up to date. */
function land<Result>(resource: Resource<Result>, answer: Result, arrival: Arrival): Result {
  if (arrival.asked < lastReset) return answer;

  return notifyManager.batch(() => {
    const changed = new Set<object>();
    const result = mapRecords(resource.shape, answer, (entity, incoming) => {
      const before = records.get(entity, entity.idOf(incoming));
      const record = records.put(entity, incoming, resource.key, arrival);
      if (record !== before) changed.add(record);
      return record;
    });

    const isCurrent = !isOutdated(arrival, origins.get(resource.key)?.arrival);
    if (isCurrent) {
      noteOrigin(resource, arrival);
      client.setQueryData([resource.key], result);
    }

    if (changed.size) {
      for (const [key, { resource: holder }] of origins) {
        if (isCurrent && key === resource.key) continue;
        revise(key, held =>
          mapRecords(holder.shape, held, (entity, record) => {
            const latest = records.get(entity, entity.idOf(record));
            return latest && changed.has(latest) ? latest : record;
          }),
        );
      }
      notifyManager.schedule(() => records.notify());
    }

    try {
      for (const { resource: other, rule } of resource.rewrites?.(result) ?? []) {
        noteOrigin(other);
        revise(other.key, rule);
      }
    } catch (error) {
      Logger.recordError(error);
    }
    return result;
  });
}

/** What is there, or nothing; never fetches. */
export function readData<Result>(resource: Resource<Result>): Result | undefined {
  return client.getQueryData<Result>([resource.key]);
}

/** What `look` finds first in the results that are cached, whoever asked for them. */
export function findData<Found>(look: (result: unknown) => Found | undefined): Found | undefined {
  for (const { state } of client.getQueryCache().getAll()) {
    const found = look(state.data);
    if (found !== undefined) return found;
  }
}

/** Asks the server in any case. A failure leaves what is cached as it was. */
export async function fetchNow<Result>(resource: Resource<Result>): Promise<Result> {
  const asked = ++clock;
  noteOrigin(resource);
  const answer = await resource.fetch();
  return land(resource, answer, { asked, landed: ++clock, isChange: resource.isChange });
}

/** Asks the server unless a fresh result is there; joins a request that is under way. */
export async function fetchData<Result>(resource: Resource<Result>): Promise<Result> {
  const resetBefore = lastReset;
  try {
    return (await client.fetchQuery(queryOptions(resource))) as Result;
  } catch (error) {
    // An invalidation overtook the request: what it would have brought no longer counts.
    if (error instanceof CancelledError && resetBefore === lastReset) return fetchData(resource);
    throw error;
  }
}

/** Starts a request early, for those who will soon read its result; they meet its failure, too. */
export function prefetchData(resource: Resource<unknown>) {
  const { status, errorUpdatedAt = 0 } = queryOf(resource.key)?.state ?? {};
  if (status === 'error' && Date.now() - errorUpdatedAt < FAILURE_HOLDS) return;
  fetchData(resource).catch(Logger.recordError);
}

/** Puts a result in place as if the server had just sent it. */
export function writeData<Result>(
  resource: Resource<Result>,
  next: Result | ((held: Result | undefined) => Result),
) {
  const result = next instanceof Function ? next(readData(resource)) : next;
  const now = ++clock;
  land(resource, result, { asked: now, landed: now, isChange: true });
}

/**
 * The result no longer holds: readers wait until it has been fetched again. Should that fail, they get the old
 * one back.
 */
export function invalidate(resource: Resource<unknown>) {
  const query = queryOf(resource.key);
  if (!query) return;
  const now = ++clock;
  noteOrigin(resource, { asked: now, landed: now, isChange: false });
  query.cancel({ silent: true });
  query.setState({ status: 'pending', fetchStatus: 'idle', error: null, isInvalidated: true });
}

/** Invalidates the results of an endpoint for all arguments. */
export function invalidateAll({ endpoint }: Pick<Endpoint<never, unknown>, 'endpoint'>) {
  for (const { resource } of [...origins.values()]) {
    if (resource.endpoint === endpoint) invalidate(resource);
  }
}

/** Forgets everything, answers under way included; what is on the screen is fetched again. */
export function resetData() {
  lastReset = ++clock;
  origins.clear();
  records.clear();
  client.removeQueries({ type: 'inactive' });
  client.resetQueries();
}

/** Lets failed reads try again at once; for the retry of an error view. */
export function forgetFailures() {
  for (const query of client.getQueryCache().getAll()) {
    if (query.state.status === 'error' && query.state.data === undefined) query.reset();
  }
}
