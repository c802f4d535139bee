import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { IconContainer } from '@storefront/features/store/IconContainer';
import { useShowTimeBasedTooltip } from '@storefront/navigation/nudges/useShowTimeBasedTooltip';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { TimeBasedTooltipComponent } from '@storefront/ui-kit/overlays/TimeBasedTooltipComponent';
import { useEffect } from 'react';
import { HEADER_COPIES } from '../../copies';
import { CHAT_EVENTS } from '../../events';

const HINT = {
  key: 'call-icon-tooltip',
  startTime: 5000,
  dismissAfter: 6000,
  lifetimeDisplayCount: 1,
  sessionDisplayCount: 1,
};

/**
 * Calls the seller. Without a number there is neither a button nor its hint, which shows only a few times.
 */
export function CallButton({ mobile }: { mobile?: string }) {
  const inView = useStoreInfo(false);
  const openLink = useLinking();
  const { isTooltipVisible, onMountTooltip } = useShowTimeBasedTooltip({ ...HINT, value: !!mobile });
  const context = { store_id: inView?.storeId };

  useOnMount(() => {
    if (inView?.settings.mobile) Analytics.impressionEvent({ category: CHAT_EVENTS.CALL, context });
  });
  useEffect(() => onMountTooltip(), [onMountTooltip]);

  if (!mobile) return null;
  const call = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.CALL, context });
    openLink(`tel:${mobile}`);
  };
  return (
    <TimeBasedTooltipComponent
      isTooltipVisible={isTooltipVisible}
      placement="BOTTOM_END"
      analytics={{ category: CHAT_EVENTS.CALL_HINT, context }}
      tooltipContentTitle={HEADER_COPIES.CALL_HINT}
      tooltipStyle={{ width: 278 }}
      tooltipContentClickHandler={call}
    >
      <IconContainer accessibilityLabel="Call" onPress={call}>
        <SvgIcon icon="Phone" width={18} height={18} />
      </IconContainer>
    </TimeBasedTooltipComponent>
  );
}
