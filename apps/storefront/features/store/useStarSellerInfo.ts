import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useState } from 'react';
import { SF_ANALYTICS_EVENT_NAMES } from './events';

/**
 * The props with which a star-seller badge opens its explanation, `StarSellerInfo`. `label` is the store's
 * id.
 */
export function useStarSellerInfo(label: string) {
  const [showStarSellerInfo, setShowStarSellerInfo] = useState(false);
  const event = { category: SF_ANALYTICS_EVENT_NAMES.STAR_SELLER_BADGE, label };
  return {
    showStarSellerInfo,
    onStarSellerBadgeMount: () => Analytics.impressionEvent(event),
    onStarSellerBadgePress: () => {
      Analytics.clickEvent(event);
      setShowStarSellerInfo(true);
    },
    onCloseStarSellerInfo: () => setShowStarSellerInfo(false),
  };
}
