import { DorivHome, HomeFavourites } from '@storefront/features/home/data/home';
import { useLocationContext } from '@storefront/shell/address/LocationContext';
import { fetchNow, readData, sendChange } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { UPDATE_FOLLOWERS_COUNT_ACTION, useFollowersCountDispatch } from './FollowersCountContext';
import { SetFollowed } from './StoreFollowStatus';

/** Follows or unfollows a store, and updates the follower count of the store in view, and the home. */
export function useSetFollowed(storeId: string) {
  const updateCount = useFollowersCountDispatch();
  const place = useLocationContext();
  return async (follow: boolean) => {
    const followersCount = (await sendChange(SetFollowed({ storeId, follow })))?.storeFollowersCount;
    // The home lets go of a store by itself, but only the server has the card of a new one.
    if (follow && readData(DorivHome(place))) fetchNow(HomeFavourites(place)).catch(Logger.recordError);
    if (typeof followersCount === 'number') {
      updateCount({ type: UPDATE_FOLLOWERS_COUNT_ACTION, payload: { storeId, followersCount } });
    }
  };
}
