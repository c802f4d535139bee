import { createContext } from '@storefront/shell/createContext';
import { type Dispatch, type ReactNode, use, useReducer } from 'react';

export const UPDATE_FOLLOWERS_COUNT_ACTION = 'UPDATE_FOLLOWERS_COUNT_ACTION';

/** Store id → its number of followers. */
type FollowersCounts = Readonly<Record<string, { followersCount: number }>>;

type FollowersCountAction = {
  type: typeof UPDATE_FOLLOWERS_COUNT_ACTION;
  payload: { storeId: string; followersCount: number };
};

export const FollowersCountStateContext = createContext<FollowersCounts | null>(null);

/** The number of followers of each open store, updated when the shopper follows or unfollows one. */
export function useFollowersCountState(): FollowersCounts {
  const counts = use(FollowersCountStateContext);
  if (!counts) throw new Error('Missing followers count state context');
  return counts;
}

/** Outside of an open store there is no count to update. */
export const FollowersCountDispatchContext = createContext<Dispatch<FollowersCountAction>>(() => {});

export const useFollowersCountDispatch = () => use(FollowersCountDispatchContext);

const reducer = (
  counts: FollowersCounts,
  { payload: { storeId, followersCount } }: FollowersCountAction,
): FollowersCounts => ({ ...counts, [storeId]: { followersCount } });

export const useFollowersCountReducer = (initialState: FollowersCounts) => useReducer(reducer, initialState);

type Props = { initialState: FollowersCounts; children?: ReactNode };

export function FollowersCountStateProvider({ initialState, children }: Props) {
  const [counts, dispatch] = useFollowersCountReducer(initialState);
  return (
    <FollowersCountDispatchContext value={dispatch}>
      <FollowersCountStateContext value={counts}>{children}</FollowersCountStateContext>
    </FollowersCountDispatchContext>
  );
}
