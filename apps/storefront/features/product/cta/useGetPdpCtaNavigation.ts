import { type AppointmentSlot, isSameLine } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useGetCartItem } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useGetProduct } from '../data/useGetProduct';

type Product = {
  productId: string;
  /** Where there is no store in view. */
  storeId?: string;
  storeSlug?: string;
  dorivNavigation?: StorefrontNavigation;
  /** The seller made it for this shopper: the cart knows it, the catalogue doesn't. */
  isCustom?: boolean;
};

type Step = {
  variantId?: string;
  /** Of an appointment, once its time is chosen. */
  slot?: AppointmentSlot;
  /** The add itself, once nothing more has to be asked. */
  originalCallback?: () => void;
  callbackBeforeNavigation?: () => void;
  isEditMode?: boolean;
  isEnquireMode?: boolean;
};

/** Leads a product into the cart: by way of its time and its questions, when it has any. */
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
    // The server tells of what was made for this shopper only once it knows the cart.
    const sold = product ?? held;
    if (!sold) return;

    // An enquiry has questions in any case.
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
        // What was answered once holds for one more of the same.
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
