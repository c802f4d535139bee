import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

/** What the sheet shows of a product, and tells the seller. */
export type EnquiredProduct = Partial<ProductRecord> & Pick<ProductRecord, 'id' | 'name'>;

type Enquiry = {
  open: boolean;
  id?: string;
  imageLink?: string;
  storeId?: string;
  /** For a product that may not be in the data cache. */
  productDetails?: EnquiredProduct;
  selectedVariant?: ProductVariant;
};

type EnquiryModal = readonly [
  isOpen: boolean,
  productId: string,
  imageLink: string,
  handle: (enquiry: Enquiry) => void,
  storeId: string,
  productDetails?: EnquiredProduct,
  selectedVariant?: ProductVariant,
];

export const ProductEnquiryModalContext = createContext<EnquiryModal>([false, '', '', () => {}, '']);

/** The app's one sheet that asks a seller about a product. */
export const useEnquiryModalHandler = () => use(ProductEnquiryModalContext);

export function ProductEnquiryModalContextProvider({ children }: { children: ReactNode }) {
  const [enquiry, handle] = useState<Enquiry>({ open: false });
  const modal = useMemo((): EnquiryModal => {
    const { open, id = '', imageLink = '', storeId = '', productDetails, selectedVariant } = enquiry;
    return [open, id, imageLink, handle, storeId, productDetails, selectedVariant];
  }, [enquiry]);
  return <ProductEnquiryModalContext value={modal}>{children}</ProductEnquiryModalContext>;
}
