import { useNavigation } from '@react-navigation/native';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { useCartStatus } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useEffect } from 'react';
import { useSnackbarText } from './data/useSnackbarText';

const SLOT_GONE = 'Time slot taken by someone else. Please choose another';

/** The snackbar that says that the appointment's time is taken; dismissing it opens the other times. */
export function useInvalidAppointmentHandler({ cart }: { cart: CartViewData | null }) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { storeId, slug } = useStoreInfo();
  const cartStatus = useCartStatus(storeId);
  const { triggerError, dismissSnackbar, ...snackbar } = useSnackbarText();
  const item = cart?.cartItems?.[0]?.item;

  useEffect(() => {
    if (cartStatus === 'VALID_CART') dismissSnackbar();
    if (cartStatus === 'ITEM_SLOT_UNAVAILABLE' || cartStatus === 'ITEM_SLOT_EXPIRED') triggerError(SLOT_GONE);
  }, [cartStatus, triggerError, dismissSnackbar]);

  return {
    ...snackbar,
    triggerError,
    dismissSnackbar() {
      dismissSnackbar();
      if (item?.id) {
        const { id, customItem: isCustom } = item;
        navigation.navigate('SlotSelection', { id, slug, isCustom, isEditMode: true });
      }
    },
  };
}
