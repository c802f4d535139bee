import { type Arrival, isOutdated } from './Arrival';
import type { Entity } from './Entity';
import { isSame } from './isSame';

type Entry = {
  record: object;
  arrival: Arrival;
  /** Source → what it said last. */
  sources: Map<string, object>;
};

/** The latest known copy of every record. */
export class RecordTable {
  private tables = new Map<string, Map<string, Entry>>();
  private listeners = new Set<() => void>();

  /**
   * Takes a record in and gives the one to show: what other sources know of it stays, what the same source no
   * longer says is gone.
   */
  put(entity: Entity<object>, incoming: object, source: string, arrival: Arrival): object {
    const id = entity.idOf(incoming);
    if (!id) return entity.complete({ ...incoming });

    const table = this.tables.get(entity.name) ?? new Map<string, Entry>();
    this.tables.set(entity.name, table);
    const held = table.get(id);
    if (held && isOutdated(arrival, held.arrival)) return held.record;

    const said = held?.sources.get(source);
    const isSameAnswer = held?.arrival === arrival;
    const merged: Record<string, unknown> = {};
    Object.assign(merged, held?.record, incoming);
    // One answer may hold the record twice, once in short.
    if (!isSameAnswer) for (const field in said) if (!(field in incoming)) delete merged[field];

    const next = entity.complete(merged);
    const record = held && isSame(held.record, next) ? held.record : next;
    const sources = held?.sources ?? new Map<string, object>();
    sources.set(source, isSameAnswer ? { ...said, ...incoming } : incoming);
    table.set(id, { record, arrival, sources });
    return record;
  }

  get<Item extends object>(entity: Entity<Item>, id: string): Item | undefined {
    return this.tables.get(entity.name)?.get(id)?.record as Item | undefined;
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
    this.notify();
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  notify() {
    for (const listener of [...this.listeners]) listener();
  }
}
