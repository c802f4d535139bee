import { useEnquiryModalHandler } from '@storefront/features/chat/data/useEnquiryModalHandler';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { resetProductSelectedData } from '../data/productSelectedData';
import { useGetProduct } from '../data/useGetProduct';
import { useCustomNavigation } from './useCustomNavigation';

type Props = {
  productId: string;
  storeId?: string;
  /** Of the variant that is asked about. */
  selectedVariant?: string;
  onEnquire?: () => void;
  callBeforeNavigation?: () => void;
};

/** Asks the seller about a product, by its own questions. */
export function useEnquireActionHandler({
  productId,
  storeId = '',
  selectedVariant: variantId,
  onEnquire,
  callBeforeNavigation,
}: Props) {
  const product = useGetProduct(productId);
  const slug = useStoreInfo(false)?.slug ?? '';
  const navigation = useCustomNavigation();
  const [, , , openEnquiry] = useEnquiryModalHandler();

  return () => {
    onEnquire?.();
    callBeforeNavigation?.();
    if (!product?.productType) return openEnquiry({ open: true, id: productId, storeId });
    resetProductSelectedData();
    navigation?.navigate('ProductForms', { id: productId, slug, storeId, isEnquireMode: true, variantId });
  };
}
