import { Analytics } from '@storefront/shell/analytics/Analytics';

/** Order of opening → the function that tells the rest of the app about that store. */
const stores = new Map<number, () => void>();
let opened = 0;

export const takePlace = () => ++opened;

function tellOfNewest() {
  const tell = stores.get(Math.max(...stores.keys()));
  if (tell) tell();
  else Analytics.setStoreId('-');
}

/**
 * Stores open on top of each other. The newest is the one in view; when it goes, the one below is again. Gives the
 * function that takes the store away.
 */
export function showStore(place: number, tell: () => void) {
  stores.set(place, tell);
  tellOfNewest();
  return () => {
    stores.delete(place);
    tellOfNewest();
  };
}
