export type ProductEnquiry = {
  storeId: string;
  text?: string;
  /** The shopper's number. */
  contactInfo?: string;
  productId: string;
  productName: string;
  productImageId?: string;
  productDescription?: string;
  productPrice?: number;
  productDiscountedPrice?: number;
  variantId?: string;
  /** The values of the variant, as in "S • Red". */
  variantLabel: string;
  productType?: string;
  /** The two are empty where there is none. */
  productSlot: string;
  productDuration: string;
  /** The kind of file that a digital product is. */
  assetType?: string;
  /** JSON of the answered forms. */
  formData: string;
};

/** By the kinds of `CustomMessageTypes`. */
type Payloads = {
  /** A question about a picture of the store's. */
  imageEnquire: { text: string; imageUrl: string; storeId: string };
  /** A question about a product, with what the shopper has chosen and answered. */
  productEnquire: ProductEnquiry;
  /** A question about what the store has put into the shopper's cart. */
  customProductEnquire: { text: string; customProductList: string[]; storeId: string };
  /** What the shopper wants to give back, and why. */
  returnOrder: {
    issue: string;
    orderId: string;
    storeId: string;
    itemsTitle: string;
    comments: string;
    phoneNumber: string;
    text: string;
  };
};

export type CustomMessage<Type extends keyof Payloads = keyof Payloads> = {
  type: Type;
  payload: Payloads[Type];
  id: string;
  /** In milliseconds. */
  timestamp: number;
};
