import { carryIntoPortals } from '@storefront/design/portalContexts';
import { createContext, type Dispatch, use } from 'react';

export const UPDATE_FOLLOWERS_COUNT_ACTION = 'UPDATE_FOLLOWERS_COUNT_ACTION';

export type FollowersCountAction = {
  type: typeof UPDATE_FOLLOWERS_COUNT_ACTION;
  payload: { storeId: string; followersCount: number };
};

/** Only an open store shows its count; elsewhere a new one changes nothing. */
export const FollowersCountDispatchContext = carryIntoPortals(
  createContext<Dispatch<FollowersCountAction>>(() => {}),
);

export const useFollowersCountDispatch = () => use(FollowersCountDispatchContext);
