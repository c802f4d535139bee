import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { useCartClearWithoutHardDelete } from '@storefront/features/cart/data/useCartClearWithoutHardDelete';
import { useStoreInfo } from './data/StoreContext';
import { useStoreDeletedErrorSnackbarHandler } from './data/StoreDeletedErrorSnackbarContext';
import { useStoreRefetch } from './data/useStoreRefetch';

/** Says that the open store is gone, until the shopper has taken note; then the store loads anew, without a cart. */
export function StoreDeleteErrorSnackbarProvider() {
  const { slug, storeId } = useStoreInfo();
  const [isOpen, setIsOpen] = useStoreDeletedErrorSnackbarHandler();
  const clearCart = useCartClearWithoutHardDelete(storeId);
  const refetch = useStoreRefetch(slug);
  const acknowledge = () => {
    setIsOpen(false);
    clearCart();
    refetch();
  };

  return (
    <Snackbar
      isActive={isOpen}
      isAutoDismiss={false}
      accessoryLeft={<SvgIcon icon="Warning" color="color-critical" />}
      touchableRight={{ text: 'OK, GOT IT', onPress: acknowledge }}
      style={{ paddingBottom: 16, zIndex: 2 }}
    >
      Whoops! This store isn't available anymore. It may have been deleted by the Seller
    </Snackbar>
  );
}
