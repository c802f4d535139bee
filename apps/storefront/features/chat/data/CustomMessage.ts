import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

type ProductType = ProductRecord['productType'];

/** A question about a product, with the shopper's choices and answers. */
export type ProductEnquiry = {
  storeId: string;
  text?: string;
  /** The shopper's phone number. */
  contactInfo?: string;
  productId: string;
  productName: string;
  productImageId?: string;
  productDescription?: string;
  productPrice?: number;
  productDiscountedPrice?: number;
  variantId?: string;
  /** The values of the variant, as in "S • Red". */
  variantLabel?: string;
  productType?: ProductType;
  productSlot?: string;
  productDuration?: string;
  /** The kind of file that a digital product is. */
  assetType?: string;
  /** JSON of the answered forms. */
  formData?: string;
};

/** A product that the seller offers. */
export type SharedProduct = {
  id: string;
  name: string;
  storeId: string;
  price?: number;
  discountPrice?: number;
  discountPercentage?: number;
  /** Made for this shopper only, so it has no page. */
  custom?: boolean;
  imageId?: string;
  imageUrl?: string;
  variantId?: string;
  variantLabel?: string;
  productType?: ProductType;
  /** The time that the seller offers, in seconds. */
  suggestedTime?: number;
  duration?: { value: number; unit: string };
  digitalAssetType?: string;
};

export type StoryQuestion = {
  text: string;
  imageUrl: string;
  /** JSON of `{ slug, storyId }`. */
  storyData: string;
  storeId: string;
  highlightName: string;
};

/** The payloads of the messages that this app sends, by the keys of `CustomMessageTypes`. */
type Payloads = {
  productEnquire: ProductEnquiry;
  /** A question about a picture of the store's. */
  imageEnquire: { text: string; imageUrl: string; storeId: string };
  /** A question about products that the store has added to the shopper's cart. */
  customProductEnquire: { text: string; customProductList: string[]; storeId: string };
  viewStory: StoryQuestion;
  /** The items that the shopper wants to return, and why. */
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
