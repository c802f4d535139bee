import { useNavigationReset } from '@storefront/features/store/useNavigationReset';
import { lazyScreen } from '@storefront/navigation/lazyScreen';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { memo } from 'react';
import { isCartErrorUnknown, isCartOrStoreNotFound, isStoreConfigNotFound } from '../data/cartStatus';
import { useCartView } from '../data/useCartView';
import { useCustomCartContext } from '../data/useCustomCartContext';
import { useSyncCartWithServer } from '../data/useSyncCartWithServer';
import { EmptyCart } from './EmptyCart';
import { GenericError } from './GenericError';
import { Placeholder } from './Placeholder';

type Props = { storeId: string; errorMessage?: string };

// Imported lazily, as the checkout's layer lies above the cart's, whose parts it arranges.
const LargeScreenLayout = lazyScreen(
  () => import('@storefront/features/checkout/LargeScreenLayout'),
  'LargeScreenLayout',
);
const SmallScreenLayout = lazyScreen(
  () => import('@storefront/features/checkout/SmallScreenLayout'),
  'SmallScreenLayout',
);

/** The cart in the server's latest answer; while it shows, changes are sent at once. */
export const CartMain = memo(function CartMain({ storeId, errorMessage }: Props) {
  const isLarge = useIsDesktop();
  const goToShop = useNavigationReset();
  const cartSyncing = useSyncCartWithServer(storeId);
  const { isCustomCartKeyUsedForStore } = useCustomCartContext();
  const { cartStatus, cartViewData } = useCartView(storeId) ?? {};

  if (
    isCartOrStoreNotFound(cartStatus) ||
    isStoreConfigNotFound(cartStatus) ||
    isCartErrorUnknown(cartStatus)
  )
    return <GenericError cartStatus={cartStatus} />;
  if (!cartViewData?.cartItemsCount)
    return cartSyncing ? <Placeholder /> : <EmptyCart storeId={storeId} goToShop={goToShop} />;

  const Layout = isLarge ? LargeScreenLayout : SmallScreenLayout;
  return (
    <Layout
      storeId={storeId}
      cartSyncing={cartSyncing}
      errorMessage={errorMessage}
      // The seller of a shared cart has the shopper's details from their chat.
      canShowPreCheckoutDialog={!isPlatform('web') && !isCustomCartKeyUsedForStore(storeId)}
    />
  );
});
