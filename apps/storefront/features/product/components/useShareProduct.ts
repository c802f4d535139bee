import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useShare } from '@storefront/features/store/useShare';
import { PRODUCT_SHARE_TEXT } from '@storefront/shell/constants/shareTexts';

/** Shares a product of the store in view; `social` "whatsapp" leaves out the choice of apps. */
export function useShareProduct(product: ProductRecord) {
  const store = useStoreInfo();
  const share = useShare();
  // One pass: a name may hold a "{1}" of its own.
  const description = PRODUCT_SHARE_TEXT.replace(/\{[01]\}/g, place =>
    place === '{0}' ? product.name : store.name,
  );
  return (social?: 'whatsapp') => share({ product, social, description });
}
