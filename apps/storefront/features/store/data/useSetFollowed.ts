import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { UPDATE_FOLLOWERS_COUNT_ACTION, useFollowersCountDispatch } from './FollowersCountContext';
import { SetFollowed } from './StoreFollowStatus';

/** Follows or unfollows a store, and updates the follower count of the store in view. */
export function useSetFollowed(storeId: string) {
  const updateCount = useFollowersCountDispatch();
  return async (follow: boolean) => {
    const followersCount = (await sendChange(SetFollowed({ storeId, follow })))?.storeFollowersCount;
    if (typeof followersCount === 'number') {
      updateCount({ type: UPDATE_FOLLOWERS_COUNT_ACTION, payload: { storeId, followersCount } });
    }
  };
}
