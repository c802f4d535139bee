import { useErrorHandler } from '@platform/useErrorHandler';
import { useIsFocused } from '@react-navigation/native';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { readData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { useCallback, useEffect, useRef, useState } from 'react';
import { cartSyncOf } from './CartSync';
import { FetchCart } from './CartView';
import { isCartErrorUnknown, isCartOrStoreNotFound } from './cartStatus';
import { buildLocalCartFromCartView } from './fromCartView';
import { LocalCartManager } from './LocalCartManager';
import { compareLocalCart } from './mergeCarts';
import { useCustomCartContext } from './useCustomCartContext';

/** In ms. Opening the store has just asked for the cart, so it isn't asked for again. */
const JUST_NOW = 1000;

/**
 * Whether the cached answer has the phone's current products; without a network, they may have changed since.
 */
function isWorthShowing(storeId: string) {
  const view = readData(FetchCart({ storeId }));
  const { items } = LocalCartManager.getInstance().cartOf(storeId);
  return !!view && compareLocalCart({ items }, { items: buildLocalCartFromCartView(view, {}).items });
}

/**
 * Updates the cart each time that its screen or the app comes to the front, or the shopper changes. `cartKey`
 * names a shared cart, which replaces an empty one; for any other, the shopper chooses.
 */
export function useLoadCartView(storeId: string, cartKey?: string) {
  const key = cartKey?.trim();
  const isFocused = useIsFocused();
  const user = useUserInfo();
  const raise = useErrorHandler();
  const { addCustomCartKey } = useCustomCartContext();
  const [loaded, setLoaded] = useState<unknown>();
  const [canShowCustomCartHandlerModal, setShowCustomCartHandlerModal] = useState(false);
  /** A link is followed once, even if the shopper logs in meanwhile. */
  const followedKey = useRef<string>(undefined);

  async function takeShared(canMergeItems: boolean) {
    if (!key) return;
    const view = await cartSyncOf(storeId).takeShared(key, canMergeItems);
    const isRefused = isCartOrStoreNotFound(view.cartStatus) || isCartErrorUnknown(view.cartStatus);
    if (view.cartViewData && !isRefused) addCustomCartKey(key, storeId);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another copy of the shopper's record loads anew
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    async function load() {
      try {
        await cartSyncOf(storeId).settle(Date.now() - JUST_NOW);
        if (!isCurrent || key === followedKey.current) return;
        followedKey.current = key;
        if (!key) return;
        if (LocalCartManager.getInstance().cartOf(storeId).items.length) setShowCustomCartHandlerModal(true);
        else await takeShared(false);
      } catch (error) {
        // After a failure the cached cart is better than nothing, unless a shared cart was asked for.
        if (isCurrent && (key || !isWorthShowing(storeId))) raise(error);
        else Logger.recordError(error);
      }
    }
    load().then(() => isCurrent && setLoaded({}));
    return () => {
      isCurrent = false;
      setLoaded(undefined);
    };
  }, [storeId, key, isFocused, user]);

  // Prices and stock may change while the app is in the background.
  useAppStateListener(
    useCallback(
      isActive => {
        if (isActive && isFocused) cartSyncOf(storeId).settle().catch(Logger.recordError);
      },
      [storeId, isFocused],
    ),
  );

  return {
    isLoading: isFocused && !loaded,
    canShowCustomCartHandlerModal,
    setShowCustomCartHandlerModal,
    customCartChoiceHandler({ canMergeItems = true } = {}) {
      setShowCustomCartHandlerModal(false);
      takeShared(canMergeItems).catch(raise);
    },
  };
}
