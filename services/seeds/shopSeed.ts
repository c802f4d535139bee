/** A shop in the format of `shops/`; its ids, media ids and answers are made of it. */
export type ShopSeed = {
  id: string;
  slug: string;
  name: string;
  sells: string[];
  /** "#rrggbb" */
  color: string;
  locality: string;
  city: string;
  state: string;
  postalCode: string;
  /** Latitude and longitude. */
  at: [number, number];
  bio: string;
  followers: number;
  rating: number;
  orders: number;
  starSeller?: boolean;
  /** Delivers only within its city; otherwise across the country. */
  cityOnly?: boolean;
  delivery?: DeliverySeed;
  /** The return policy, if it isn't the standard one. */
  returns?: string;
  layout?: 'LIST' | 'GRID' | 'FULL';
  /** The objects on the cover, from `media/art/scene.ts`. */
  cover: string[];
  /** The seller has uploaded no pictures, neither of the shop nor of its products. */
  hasNoPictures?: boolean;
  coupons?: CouponSeed[];
  /** Further charges on every order, with their parts in rupees; `waived` ones are currently free. */
  charges?: { name: string; parts: Record<string, number>; waived?: number }[];
  standing?: 'OPEN' | 'ON_VACATION' | 'DISABLED' | 'DELETED' | 'BLOCKED';
  products: ProductSeed[];
};

type Fee =
  'FREE_DELIVERY' | 'FREE_DELIVERY_ABOVE_BASE_AMOUNT' | 'FLAT_RATE_DELIVERY' | 'PER_KM_RATE_DELIVERY';

type DeliverySeed = {
  /** The fee within the city; free when it is missing. */
  withinCity?: Fee;
  /** The fee elsewhere; when it is missing, delivery is free above an amount. */
  toOthers?: Fee;
  /** The delivery information on the shop's page: for the shopper's own address, in general, or none. */
  tells?: 'ANSWER' | 'GENERAL' | 'NOTHING';
  /** The delivery time is unknown. */
  hasNoEstimate?: boolean;
};

export type CouponSeed = {
  code: string;
  percent?: number;
  upTo?: number;
  above?: number;
  freeDelivery?: boolean;
  forYou?: boolean;
};

export type QuestionSeed = {
  question: string;
  answerType: 'TEXT' | 'NUMBER' | 'FILE';
  ansPlaceHolder?: string;
  required?: boolean;
};

export type ProductSeed = {
  name: string;
  /** The objects in the product's picture. */
  shows: string;
  /** In rupees; products without a price are sold on request. */
  price?: number;
  /** The discount in percent. */
  off?: number;
  /** The section of the catalogue. */
  section: string;
  about: string;
  /** The full description, if one sentence isn't enough. */
  html?: string;
  /** The number of pictures, by default three. */
  pictures?: number;
  recommended?: boolean;
  /** Further badges. */
  badges?: string[];
  soldOut?: boolean;
  /** The first value of each option costs `price`; each further one adds a fifth. */
  options?: Record<string, string[]>;
  /** The values of a combination that doesn't exist, in the order of the options. */
  notMade?: string;
  kind?: 'PHYSICAL' | 'DIGITAL' | 'APPOINTMENT' | 'PLAN';
  lasts?: { value: number; unit: 'MINS' | 'DAYS' | 'WEEKS' | 'MONTHS' | 'SESSIONS' };
  /** The times of an appointment: fixed ones by default, any that the shopper proposes, or none left. */
  times?: 'FIXED' | 'ANY' | 'BOOKED';
  over?: ('WHATSAPP' | 'G-MEET' | 'ZOOM' | 'PHONE CALL' | 'FORM')[];
  /** Questions before a purchase. */
  questions?: QuestionSeed[];
  /** Questions for an enquiry; a product without a price uses `questions`. */
  enquiry?: QuestionSeed[];
  /** The parts of a service. */
  breakdown?: string[];
  /** The seller's note to buyers. */
  note?: string;
  clip?: 'potter' | 'petals' | 'steam';
  /** What has happened to the product, or to the whole cart, since it was added. */
  inCart?: {
    /** The product has sold out. */
    isGone?: boolean;
    /** The seller has changed the product. */
    hasChanged?: boolean;
    /** The status of the product's line, or of the cart. */
    line?: string;
    cart?: string;
    /** Why payments don't work. */
    outage?: string;
  };
};
