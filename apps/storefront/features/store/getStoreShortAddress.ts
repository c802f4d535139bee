import type { StoreRecord } from './data/StoreDetail';

/** A store's district and town, as far as they are known. */
export function getStoreShortAddress({ address }: Pick<StoreRecord, 'address'>): string | null {
  if (!address) return null;
  const { locality, city, state, country } = address;
  if (locality) return `${locality}, ${city ?? state ?? country ?? ''}`;
  return city || state || country || null;
}
