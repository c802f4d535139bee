import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useGetProduct } from '../data/useGetProduct';
import { variantsOf } from '../data/variants';
import { useCustomNavigation } from './useCustomNavigation';

type Props = {
  /** The known part of the product, which may not be in the data cache. */
  product: Pick<ProductRecord, 'id' | 'storeId' | 'name'> & Partial<ProductRecord>;
  /** The variant that the enquiry is about. */
  variantId?: string;
};

/** Sends an enquiry to the seller, after the product's own questions. */
export function useEnquireActionHandler({ product: productDetails, variantId }: Props) {
  const { id: productId } = productDetails;
  const product = useGetProduct(productId);
  const store = useStoreInfo(false);
  const navigation = useCustomNavigation();
  const openEnquiry = useOpenDialog(productEnquiryDialog);

  return () => {
    const storeId = productDetails.storeId || store?.storeId || '';
    if (!product?.productType) {
      const selectedVariant = variantsOf(product).find(({ id }) => id === variantId);
      return openEnquiry({ productId, storeId, productDetails, selectedVariant });
    }
    navigation?.navigate('ProductForms', {
      id: productId,
      slug: store?.slug ?? '',
      storeId,
      isEnquireMode: true,
      variantId,
    });
  };
}
