import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';

/** The stores that the shopper opened last come first; the others follow as the server has them. */
export function favouritesSortedByRecency<Store extends { id: string }>(stores: readonly Store[]): Store[] {
  const recent = RecentDorivTracker.getInstance().get();
  const picked = recent.flatMap(id => stores.find(store => store.id === id) ?? []);
  return [...picked, ...stores.filter(({ id }) => !recent.includes(id))];
}
