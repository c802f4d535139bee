import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { UPDATE_FOLLOWERS_COUNT_ACTION, useFollowersCountDispatch } from './FollowersCountContext';
import { SetFollowed } from './StoreFollowStatus';

/** Follows a store, or stops following it; the store in view then shows its new count of followers. */
export function useSetFollowed(storeId: string) {
  const updateCount = useFollowersCountDispatch();
  return async (follow: boolean) => {
    const followersCount = (await sendChange(SetFollowed({ storeId, follow })))?.storeFollowersCount;
    if (typeof followersCount === 'number') {
      updateCount({ type: UPDATE_FOLLOWERS_COUNT_ACTION, payload: { storeId, followersCount } });
    }
  };
}
