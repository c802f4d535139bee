import { useCartClearWithoutHardDelete } from '@storefront/features/cart/data/useCartClearWithoutHardDelete';
import { useShowTimeBasedTooltip } from '@storefront/navigation/nudges/useShowTimeBasedTooltip';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { useEffect } from 'react';
import { TOOLTIP_DEFAULT_VALUE } from './constants';
import { useStoreInfo } from './data/StoreContext';

/**
 * Shared by all pages with which a store can open: stores the visit, empties the cart of a closed store, and
 * returns the chat's tip. `path` is the shopper's destination in the store.
 */
export function useStoreVisit(path?: string) {
  const { storeId, enabled } = useStoreInfo();
  useEffect(() => RecentDorivTracker.getInstance().add(storeId), [storeId]);

  const clearCart = useCartClearWithoutHardDelete(storeId);
  useEffect(() => {
    if (enabled === false) clearCart();
  }, [enabled, clearCart]);

  return useChatTooltip(path);
}

/** The chat's tip, shown after a while; not on the way to a product. */
function useChatTooltip(path = '') {
  const { KEY, START_TIME, DISMISS_AFTER, LIFETIME_DISPLAY_COUNT, SESSION_DISPLAY_COUNT } =
    TOOLTIP_DEFAULT_VALUE;
  const tooltip = useShowTimeBasedTooltip({
    key: KEY,
    value: !path.includes('products/'),
    startTime: START_TIME,
    dismissAfter: DISMISS_AFTER,
    lifetimeDisplayCount: LIFETIME_DISPLAY_COUNT,
    sessionDisplayCount: SESSION_DISPLAY_COUNT,
  });
  const { onMountTooltip } = tooltip;
  useEffect(() => onMountTooltip(), [onMountTooltip]);
  return tooltip;
}
