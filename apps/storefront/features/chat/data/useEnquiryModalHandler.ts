import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { createContext } from '@storefront/shell/createContext';
import { use } from 'react';

type Enquiry = {
  open: boolean;
  id?: string;
  imageLink?: string;
  storeId?: string;
  /** For a product that may not be in the data cache. */
  productDetails?: ProductRecord;
  selectedVariant?: ProductVariant;
};

type EnquiryModal = readonly [
  isOpen: boolean,
  productId: string,
  imageLink: string,
  handle: (enquiry: Enquiry) => void,
  storeId: string,
  productDetails?: ProductRecord,
  selectedVariant?: ProductVariant,
];

/** The sheet that asks a seller about a product. There is none before the chat is built. */
export const ProductEnquiryModalContext = createContext<EnquiryModal>([false, '', '', () => {}, '']);

export const useEnquiryModalHandler = () => use(ProductEnquiryModalContext);
