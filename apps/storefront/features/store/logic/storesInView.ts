import { Analytics } from '@storefront/shell/analytics/Analytics';

/** Order of opening → the function that sets that store for the rest of the app. */
const stores = new Map<number, () => void>();
let opened = 0;

export const takePlace = () => ++opened;

function tellOfNewest() {
  const tell = stores.get(Math.max(...stores.keys()));
  if (tell) tell();
  else Analytics.setStoreId('-');
}

/**
 * Registers an open store. Of several on top of each other the newest is the one in view, and after it the
 * one below. Returns the function that removes the store.
 */
export function showStore(place: number, tell: () => void) {
  stores.set(place, tell);
  tellOfNewest();
  return () => {
    stores.delete(place);
    tellOfNewest();
  };
}
