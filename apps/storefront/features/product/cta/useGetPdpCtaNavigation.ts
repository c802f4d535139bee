import { type AppointmentSlot, isSameLine } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useGetCartItem } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useGetProduct } from '../data/useGetProduct';

type Product = {
  productId: string;
  /** The product's store, when none is open. */
  storeId?: string;
  storeSlug?: string;
  dorivNavigation?: StorefrontNavigation;
  /** Made by the seller for this shopper, so the cart knows it, but not the catalogue. */
  isCustom?: boolean;
};

type Step = {
  variantId?: string;
  /** The selected time of an appointment. */
  slot?: AppointmentSlot;
  /** Adds the product, once nothing more needs to be asked. */
  originalCallback?: () => void;
  callbackBeforeNavigation?: () => void;
  isEditMode?: boolean;
  isEnquireMode?: boolean;
};

/** Adds a product to the cart, by way of the screens for its time and its questions, if it has any. */
export function useGetPdpCtaNavigation({
  productId,
  storeId: givenStoreId = '',
  storeSlug = '',
  dorivNavigation: navigation,
  isCustom = false,
}: Product) {
  const store = useStoreInfo(false);
  const storeId = store?.storeId ?? givenStoreId;
  const slug = store?.slug ?? storeSlug;
  const cached = useGetProduct(productId);
  const line = useGetCartItem(storeId, productId);
  const product = (isCustom && line?.item) || cached;
  const questions = isCustom && line?.itemForm?.length ? line.itemForm : product?.form;

  function action({
    variantId,
    slot,
    originalCallback,
    callbackBeforeNavigation,
    isEditMode,
    isEnquireMode,
  }: Step) {
    const { items } = LocalCartManager.getInstance().cartOf(storeId);
    const held = items.find(one => isSameLine(one, { id: productId, variantId }));
    // For a product that was made for this shopper, the phone's cart has it before the server's answer does.
    const sold = product ?? held;
    if (!sold) return;

    // An enquiry always opens the questions.
    const isAsked = !!questions?.length || isEnquireMode;
    const openForms = () => {
      callbackBeforeNavigation?.();
      navigation?.navigate('ProductForms', {
        id: productId,
        slug,
        storeId,
        variantId,
        slot,
        isEditMode,
        isEnquireMode,
      });
    };

    switch (sold.productType ?? 'PHYSICAL') {
      case 'PHYSICAL':
      case 'DIGITAL':
        // Another one of the same product takes the answers given before.
        if (!isAsked || (held && !isEnquireMode)) originalCallback?.();
        else openForms();
        break;
      case 'PLAN':
        if (isAsked) openForms();
        else originalCallback?.();
        break;
      case 'APPOINTMENT':
        if (slot) {
          if (isAsked) openForms();
          else {
            callbackBeforeNavigation?.();
            originalCallback?.();
          }
        } else {
          callbackBeforeNavigation?.();
          navigation?.navigate('SlotSelection', { id: productId, slug, variantId, isEnquireMode });
        }
    }
  }

  return { action };
}
