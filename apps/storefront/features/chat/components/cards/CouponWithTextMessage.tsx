import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CouponWithTextMessage as Card } from '@storefront/ui-kit/component-package/CouponWithTextMessage';
import { useCopyToClipboard } from '@storefront/ui-kit/feedback/useCopyToClipboard';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CARD_COPIES } from '../../copies';
import { CHAT_EVENTS } from '../../events';
import { SeenCard } from './SeenCard';

type Coupon = NonNullable<ComponentProps<typeof Card>['message']['payload']>;

/** A notice above the field where the shopper writes. */
const TOAST = { left: '5%', right: '5%', minHeight: 44, borderRadius: 16 } as const;
const FOOTER_SIZE = 104;

/** A coupon for this shopper. */
export function CouponWithTextMessage({ message, conversationId }: CustomMessageProps) {
  const copy = useCopyToClipboard();
  const { bottom } = useSafeAreaInsets();
  const isDesktopWeb = useIsDesktopWeb();
  const payload = message.payload as Coupon & { storeId?: string };
  const { storeId, couponData } = payload;
  const context = { storeId, messageType: message.type, conversationId, couponData };

  const copyCode = () => {
    copy({
      message: couponData?.code ?? '',
      toastText: CARD_COPIES.COPY_COUPON,
      toastProps: isDesktopWeb ? undefined : { style: [TOAST, { bottom: bottom + FOOTER_SIZE }] },
    });
    Analytics.clickEvent({ category: CHAT_EVENTS.COPY_COUPON, context });
  };
  return (
    <SeenCard context={context}>
      <Card message={{ payload }} onPress={copyCode} />
    </SeenCard>
  );
}
