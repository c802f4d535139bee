import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useShare } from '@storefront/features/store/useShare';
import { PRODUCT_SHARE_TEXT } from '@storefront/shell/constants/shareTexts';

/** Shares a product of the open store; "whatsapp" as `social` skips the choice of apps. */
export function useShareProduct(product: ProductRecord) {
  const store = useStoreInfo();
  const share = useShare();
  // Replaced in one pass, as a name may contain "{1}".
  const description = PRODUCT_SHARE_TEXT.replace(/\{[01]\}/g, place =>
    place === '{0}' ? product.name : store.name,
  );
  return (social?: 'whatsapp') => share({ product, social, description });
}
