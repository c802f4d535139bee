import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useGetProduct } from '../data/useGetProduct';
import { useCustomNavigation } from './useCustomNavigation';

type Props = {
  productId: string;
  storeId?: string;
  /** Of the variant that is asked about. */
  selectedVariant?: string;
  /** What a line of the cart says of its product, which no screen may have loaded. */
  cartLine?: Partial<ProductRecord>;
  onEnquire?: () => void;
  callBeforeNavigation?: () => void;
};

/** Asks the seller about a product, by its own questions. */
export function useEnquireActionHandler({
  productId,
  storeId,
  selectedVariant: variantId,
  cartLine,
  onEnquire,
  callBeforeNavigation,
}: Props) {
  const product = useGetProduct(productId);
  const store = useStoreInfo(false);
  const navigation = useCustomNavigation();
  const openEnquiry = useOpenDialog(productEnquiryDialog);

  return () => {
    onEnquire?.();
    callBeforeNavigation?.();
    const seller = storeId || store?.storeId || '';
    if (!product?.productType) {
      const productDetails = { name: '', ...cartLine, id: productId };
      return openEnquiry({ productId, storeId: seller, productDetails });
    }
    navigation?.navigate('ProductForms', {
      id: productId,
      slug: store?.slug ?? '',
      storeId: seller,
      isEnquireMode: true,
      variantId,
    });
  };
}
