import { useSyncExternalStore } from 'react';
import type { Entity } from './Entity';
import { records } from './results';

/** The latest copy of a record that any answer has brought, by its id or by fields such as `{ slug }`; never fetches. */
export function useRecord<Item extends object>(
  entity: Entity<Item>,
  idOrFields: string | Partial<Item>,
): Item | null {
  const read = () =>
    typeof idOrFields === 'string' ? records.get(entity, idOrFields) : records.find(entity, idOrFields);
  return useSyncExternalStore(records.subscribe, read) ?? null;
}
