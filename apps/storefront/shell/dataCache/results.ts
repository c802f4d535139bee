import { isSame } from '@platform/isSame';
import { hashKey, notifyManager, QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import { Logger } from '../Logger';
import { type Arrival, isOutdated } from './Arrival';
import type { Change } from './defineChange';
import type { Resource, Rewrite } from './defineEndpoint';
import { type Entity, mapRecords } from './Entity';
import { RecordTable } from './RecordTable';

// The internals of the data cache. Features use `dataCache` and the hooks.

/** How long a result counts as fresh. */
export const FRESH_FOR = 60_000;
/** How long a result stays after its last reader has gone. */
export const UNREAD_STAYS = 30 * 60_000;

// Requests are never repeated automatically: the shopper or the caller tries again.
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

// Readers are notified in the turn in which the data change.
notifyManager.setScheduler(queueMicrotask);

export const records = new RecordTable();

/** The place of an answer or a write in the cache. */
type Place = Pick<Resource<unknown>, 'key' | 'shape'> & Partial<Resource<unknown>>;

/** Key → the resource of a result, and when its current data arrived. */
export const origins = new Map<string, Place & { arrival?: Arrival; leftAt?: number }>();

/**
 * Key → the server's latest result, and the rules of pending changes that turn it into the result that is
 * shown.
 */
const early = new Map<string, { told: unknown; rules: Set<Rewrite['rule']> }>();

/** Key of a result, or name of a record → its latest pending change. */
export const lastChanges = new Map<string, Promise<unknown>>();

const queries = client.getQueryCache();
let lastSweep = 0;

/** Removes results that have had no readers for long; runs when new ones are added. */
function endUnread() {
  const now = Date.now();
  if (now - lastSweep < FRESH_FOR) return;
  lastSweep = now;
  for (const query of queries.getAll()) {
    const { data, dataUpdatedAt, fetchStatus } = query.state;
    const origin = origins.get(query.queryKey[0] as string);
    const isRead = query.getObserversCount() > 0 || fetchStatus !== 'idle';
    if (data === undefined || !origin || origin.isKept || isRead) continue;
    if (now - Math.max(dataUpdatedAt, origin.leftAt ?? 0) > UNREAD_STAYS) queries.remove(query);
  }
}

queries.subscribe(({ type, query }) => {
  const [key] = query.queryKey as [string];
  const origin = origins.get(key);
  if (type === 'added') endUnread();
  else if (type === 'observerRemoved' && origin) origin.leftAt = Date.now();
  else if (type === 'removed') {
    origins.delete(key);
    records.release(key);
  }
});

let clock = 0;
let lastReset = 0;

export const tick = () => ++clock;
export const isForgotten = (asked: number) => asked < lastReset;

export const queryOf = (key: string) => queries.get(hashKey([key]));

export function noteOrigin(place: Place, arrival = origins.get(place.key)?.arrival) {
  origins.set(place.key, { ...origins.get(place.key), ...place, arrival });
}

const toldOf = (key: string) => {
  const step = early.get(key);
  return step ? step.told : queryOf(key)?.state.data;
};

/** Stores a result and applies the pending changes to it. Unless `isNew`, its age stays the same. */
function place(key: string, told: unknown, isNew = false) {
  const step = early.get(key);
  let shown = told;
  if (step) {
    step.told = told;
    for (const rule of step.rules) shown = rule(shown) ?? shown;
  }

  const query = queryOf(key);
  const held = query?.state.data;
  if (shown === undefined) {
    if (held !== undefined) query?.setState({ data: undefined, dataUpdatedAt: 0, status: 'pending' });
  } else if (isNew || held === undefined) {
    client.setQueryData([key], shown);
  } else if (shown !== held) {
    query?.setState({ data: replaceEqualDeep(held, shown) });
  }
}

/** Collects changed records, and updates the cached results that contain them. */
class Spread {
  private readonly changed = new Set<object>();
  private readonly holders = new Set<string>();

  /** Runs `alter`, and notes whether it has changed the record of `fields`. */
  watch<Value>(entity: Entity<object>, fields: object, alter: () => Value): Value {
    const id = entity.idOf(fields);
    const before = records.get(entity, id);
    const value = alter();
    const record = records.get(entity, id);
    if (record && record !== before) {
      this.changed.add(record);
      for (const key of records.holdersOf(entity, id)) this.holders.add(key);
    }
    return value;
  }

  run(except?: string) {
    if (!this.changed.size) return;
    for (const key of this.holders) {
      const told = toldOf(key);
      const shape = origins.get(key)?.shape;
      if (key === except || told === undefined) continue;
      const next = mapRecords(shape, told, (entity, record) => {
        const latest = records.get(entity, entity.idOf(record));
        return latest && this.changed.has(latest) ? latest : record;
      });
      if (next !== told) place(key, next);
    }
    notifyManager.schedule(() => records.notify());
  }
}

/** Stores an answer or a write, and updates all cached results that it affects. */
export function land<Result>(
  { rewrites, ...at }: Place & { rewrites?(answer: Result): Rewrite[] },
  answer: Result,
  arrival: Arrival,
): Result {
  if (isForgotten(arrival.asked)) return answer;

  return notifyManager.batch(() => {
    const spread = new Spread();
    const result = mapRecords(at.shape, answer, (entity, incoming) =>
      spread.watch(entity, incoming, () => records.put(entity, incoming, at.key, arrival)),
    );

    const isCurrent = !isOutdated(arrival, origins.get(at.key)?.arrival);
    if (isCurrent) {
      noteOrigin(at, arrival);
      place(at.key, result, true);
    }
    spread.run(isCurrent ? at.key : undefined);

    try {
      for (const { resource: other, rule } of rewrites?.(result) ?? []) {
        const next = rule(toldOf(other.key));
        if (next === undefined) continue;
        // Reads under way don't contain the change yet, so they must count as older.
        noteOrigin(other, arrival.isChange ? arrival : undefined);
        mapRecords(other.shape, next, (entity, record) => {
          records.hold(entity, record, other.key);
          return record;
        });
        place(other.key, next);
      }
    } catch (error) {
      Logger.recordError(error);
    }
    return result;
  });
}

/** The expected result of a change, shown before the server has answered. */
export class EarlyStep {
  /** The cached results that show the change. */
  readonly rewrites: Rewrite[] = [];
  private readonly fields: { entity: Entity<object>; fields: object }[] = [];

  constructor({ expected, shape, rewrites }: Change<unknown>) {
    if (expected === undefined) return;
    mapRecords(shape, expected, (entity, fields) => {
      this.fields.push({ entity, fields });
      return fields;
    });
    this.rewrites = (rewrites?.(expected) ?? []).filter(
      ({ resource, rule }) => rule(toldOf(resource.key)) !== undefined,
    );
    this.show(true);
  }

  /** What the change affects: keys of results and names of records. */
  get things(): string[] {
    return [
      ...this.rewrites.map(({ resource }) => resource.key),
      ...this.fields.map(({ entity, fields }) => `${entity.name} ${entity.idOf(fields)}`),
    ];
  }

  takeBack() {
    this.show(false);
  }

  /** Whether the server's latest data already contain the change. */
  isTold(): boolean {
    const { fields, rewrites } = this;
    return (
      fields.length + rewrites.length > 0 &&
      fields.every(({ entity, fields }) => records.isTold(entity, fields)) &&
      rewrites.every(({ resource, rule }) => {
        const told = toldOf(resource.key);
        return told !== undefined && isSame(rule(told) ?? told, told);
      })
    );
  }

  private show(isShown: boolean) {
    notifyManager.batch(() => {
      const spread = new Spread();
      for (const { entity, fields } of this.fields) {
        spread.watch(entity, fields, () => records.expect(entity, fields, isShown));
      }
      spread.run();

      for (const { resource, rule } of this.rewrites) {
        const { key } = resource;
        const step = early.get(key) ?? { told: toldOf(key), rules: new Set() };
        if (isShown) {
          noteOrigin(resource);
          early.set(key, step);
          step.rules.add(rule);
        } else if (!step.rules.delete(rule)) continue;
        else if (!step.rules.size) early.delete(key);
        place(key, step.told);
      }
    });
  }
}

/**
 * Marks a result as possibly wrong, together with reads under way. Readers keep seeing it until the next
 * answer, unless `mustWait`.
 */
export function outdate(key: string, mustWait = false) {
  const query = queryOf(key);
  const origin = origins.get(key);
  const now = tick();
  if (origin) origin.arrival = { asked: now, landed: now, isChange: false };
  query?.cancel({ silent: true });
  query?.setState({
    fetchStatus: 'idle',
    isInvalidated: true,
    ...((mustWait || query.state.data === undefined) && { status: 'pending', error: null }),
  });
}

/**
 * Clears the cache and ignores answers under way. All readers hear that their data have gone; what they wait for
 * is fetched again.
 */
export function resetData() {
  lastReset = tick();
  early.clear();
  lastChanges.clear();
  origins.clear();
  records.clear();
  client.removeQueries({ predicate: query => !query.getObserversCount() });
  client.resetQueries();
}
