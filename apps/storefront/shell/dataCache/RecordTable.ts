import { createListeners } from '@platform/createListeners';
import { isSame } from '@platform/isSame';
import { type Arrival, isOutdated } from './Arrival';
import type { Entity } from './Entity';

type Entry = {
  /** The record as the server sent it. */
  told: object;
  /** The record as it is shown, with the expected fields of pending changes. */
  record: object;
  arrival: Arrival;
  /** Key of each cached result that contains the record → the fields in that result's latest answer. */
  holders: Map<string, object>;
};

/** The latest known copy of every record. */
export class RecordTable {
  private tables = new Map<string, Map<string, Entry>>();
  /** Entity and id → the expected fields of pending changes. */
  private expected = new Map<string, Set<object>>();
  private listeners = createListeners();

  /**
   * Stores a record and returns the version to show. Fields known from other results stay; those that the
   * same result no longer contains are removed.
   */
  put(entity: Entity<object>, incoming: object, holder: string, arrival: Arrival): object {
    const id = entity.idOf(incoming);
    if (!id) return entity.complete({ ...incoming });

    const held = this.entry(entity, id);
    if (held && isOutdated(arrival, held.arrival)) {
      this.hold(entity, incoming, holder);
      return held.record;
    }

    const said = held?.holders.get(holder);
    const isSameAnswer = held?.arrival === arrival;
    const merged: Record<string, unknown> = {};
    Object.assign(merged, held?.told, incoming);
    // Not within one answer, which may contain the record twice, once with fewer fields.
    if (!isSameAnswer) for (const field in said) if (!(field in incoming)) delete merged[field];

    const next = entity.complete(merged);
    const told = held && isSame(held.told, next) ? held.told : next;
    const holders = held?.holders ?? new Map<string, object>();
    holders.set(holder, isSameAnswer ? { ...said, ...incoming } : incoming);

    const table = this.tables.get(entity.name) ?? new Map<string, Entry>();
    this.tables.set(entity.name, table);
    const entry = { told, record: held?.record ?? told, arrival, holders };
    table.set(id, entry);
    this.show(entity, id, entry);
    return entry.record;
  }

  /** Notes that a cached result contains a record, without changing the record. */
  hold(entity: Entity<object>, record: object, holder: string) {
    const holders = this.entry(entity, entity.idOf(record))?.holders;
    if (holders && !holders.has(holder)) holders.set(holder, {});
  }

  holdersOf(entity: Entity<object>, id: string): Iterable<string> {
    return this.entry(entity, id)?.holders.keys() ?? [];
  }

  /** Removes a cached result, and the records that no other result contains. */
  release(holder: string) {
    for (const table of this.tables.values()) {
      for (const [id, { holders }] of table) {
        if (holders.delete(holder) && !holders.size) table.delete(id);
      }
    }
  }

  /** Starts or stops showing the fields that a pending change is expected to bring. */
  expect(entity: Entity<object>, fields: object, isExpected: boolean) {
    const id = entity.idOf(fields);
    const name = `${entity.name} ${id}`;
    const expected = this.expected.get(name) ?? new Set();
    if (isExpected) this.expected.set(name, expected.add(fields));
    else if (expected.delete(fields) && !expected.size) this.expected.delete(name);

    const entry = this.entry(entity, id);
    if (entry) this.show(entity, id, entry);
  }

  /** Whether the server has already sent the same values. */
  isTold(entity: Entity<object>, fields: object): boolean {
    const told = this.entry(entity, entity.idOf(fields))?.told;
    return told !== undefined && isSame({ ...told, ...fields }, told);
  }

  private show(entity: Entity<object>, id: string, entry: Entry) {
    const expected = this.expected.get(`${entity.name} ${id}`);
    const record = expected ? Object.assign({}, entry.told, ...expected) : entry.told;
    if (!isSame(entry.record, record)) entry.record = record;
  }

  private entry({ name }: { name: string }, id: string): Entry | undefined {
    return this.tables.get(name)?.get(id);
  }

  get<Item extends object>(entity: Entity<Item>, id: string): Item | undefined {
    return this.entry(entity, id)?.record as Item | undefined;
  }

  find<Item extends object>(entity: Entity<Item>, fields: Partial<Item>): Item | undefined {
    const wanted = Object.entries(fields);
    for (const { record } of this.tables.get(entity.name)?.values() ?? []) {
      const item = record as Record<string, unknown>;
      if (wanted.every(([name, value]) => item[name] === value)) return record as Item;
    }
    return undefined;
  }

  clear() {
    this.tables.clear();
    this.expected.clear();
    this.notify();
  }

  subscribe = this.listeners.subscribe;
  notify = this.listeners.tell;
}
