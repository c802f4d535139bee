import { useIsShown } from '@platform/useIsShown';
import { ApiError } from '@storefront/shell/api/ApiError';
import { API_FAILURE_STORE_DELETED_CODE } from '@storefront/shell/api/statusCodes';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { fetchData, isInDoubt } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { use, useEffect, useEffectEvent } from 'react';
import { FOLLOW_COPIES } from './copies';
import { useStoreId } from './data/StoreContext';
import { StoreDeletedErrorSnackbarContext } from './data/StoreDeletedErrorSnackbarContext';
import { StoreFollowStatus } from './data/StoreFollowStatus';
import { useFollowStoreStatus } from './data/useFollowStoreStatus';
import { useSetFollowed } from './data/useSetFollowed';

type Options = {
  /** The store's id; by default that of the store in view. */
  id?: string;
  /** Asks the server when the follow status isn't known otherwise. */
  isFollowStatusRequired?: boolean;
  /** The status that the caller knows, which counts until it is in the data cache. */
  isStoreFollowed?: boolean | null;
};

const isStoreDeleted = (failure: unknown) =>
  failure instanceof ApiError && failure.errorCode === API_FAILURE_STORE_DELETED_CODE;

/** Follows or unfollows a store, with a toast; `trigger` does whichever applies. */
export function useFollowUnfollowStore(
  { id, isFollowStatusRequired = false, isStoreFollowed }: Options = { isFollowStatusRequired: true },
) {
  const storeId = useStoreId(id);
  const signedIn = useSignedIn();
  const { status, loading: isFetching, fetch } = useFollowStoreStatus(storeId);
  const known = status ?? isStoreFollowed ?? null;
  const following = known ?? false;
  const setFollowed = useSetFollowed(storeId);
  const storeDeleted = use(StoreDeletedErrorSnackbarContext);
  const [showToast] = useToast();
  const isShown = useIsShown();

  const isMissing = signedIn && isFollowStatusRequired && known === null;
  const fetchStatus = useEffectEvent(fetch);
  // biome-ignore lint/correctness/useExhaustiveDependencies(storeId): another store's status may be missing, too.
  useEffect(() => {
    if (isMissing) fetchStatus();
  }, [isMissing, storeId]);

  const [trigger, isChanging, error] = useRun(async () => {
    const follow = !following;
    const serverStatus = StoreFollowStatus({ storeId });
    try {
      // The pressed heart may have shown an old status. If the server already has the wanted one, there is
      // nothing to change.
      if ((isMissing || isInDoubt(serverStatus)) && (await fetchData(serverStatus)).follow === follow) return;
      await setFollowed(follow);
      if (isShown()) showToast(follow ? FOLLOW_COPIES.FOLLOWED : FOLLOW_COPIES.UNFOLLOWED);
    } catch (failure) {
      if (follow && isStoreDeleted(failure) && storeDeleted && isShown()) storeDeleted.open();
      else {
        Logger.recordError(failure);
        if (follow && isShown()) showToast(FOLLOW_COPIES.FAILED);
      }
      throw failure;
    }
  });

  return { following, trigger, loading: isFetching || isChanging, error, canFollow: signedIn };
}
