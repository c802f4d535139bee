import type { StoreRecord } from './data/StoreDetail';

/** The quarter and town of a store, or as much as it tells. */
export function getStoreShortAddress({ address }: Pick<StoreRecord, 'address'>): string | null {
  if (!address) return null;
  const { locality, city, state, country } = address;
  if (locality) return `${locality}, ${city ?? state ?? country ?? ''}`;
  return city || state || country || null;
}
