import { useCartStatus } from '@storefront/features/cart/data/useCartView';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { GuestCheckoutDesktop } from './components/GuestCheckoutDesktop';
import type { CartLayoutProps } from './SmallScreenLayout';

/** A store's cart on a large screen. */
export function LargeScreenLayout({ storeId, cartSyncing }: CartLayoutProps) {
  const isGuest = useCartStatus(storeId) === 'GUEST_CART';
  return (
    <>
      {isGuest && isPlatform('web') && <GuestCheckoutDesktop />}
      <OverlayLoader visible={cartSyncing} />
    </>
  );
}
