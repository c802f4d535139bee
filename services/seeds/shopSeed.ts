/** A shop as it is written down in `shops/`; ids, media ids and the wire format are made from it. */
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
  /** Delivers within its city only; else across the country. */
  cityOnly?: boolean;
  delivery?: DeliverySeed;
  /** What the seller says of returns, where that is not the usual. */
  returns?: string;
  layout?: 'LIST' | 'GRID' | 'FULL';
  /** What the cover shows, from `media/art/scene.ts`. */
  cover: string[];
  /** The seller has uploaded none, neither of the shop nor of its products. */
  hasNoPictures?: boolean;
  coupons?: CouponSeed[];
  /** What every order costs besides, by its parts in rupees; `waived` is not asked for just now. */
  charges?: { name: string; parts: Record<string, number>; waived?: number }[];
  standing?: 'OPEN' | 'ON_VACATION' | 'DISABLED' | 'DELETED' | 'BLOCKED';
  products: ProductSeed[];
};

type Fee =
  'FREE_DELIVERY' | 'FREE_DELIVERY_ABOVE_BASE_AMOUNT' | 'FLAT_RATE_DELIVERY' | 'PER_KM_RATE_DELIVERY';

type DeliverySeed = {
  /** Free when it is missing. */
  withinCity?: Fee;
  /** Free above a sum when it is missing. */
  toOthers?: Fee;
  /** What the shop's page tells: the answer for the shopper's own address, or how it delivers in general. */
  tells?: 'ANSWER' | 'GENERAL' | 'NOTHING';
  /** It delivers, but nobody knows when. */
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
  /** What its picture shows. */
  shows: string;
  /** In rupees; without one the seller is asked. */
  price?: number;
  /** In per cent. */
  off?: number;
  /** The section of the catalogue. */
  section: string;
  about: string;
  /** The whole description, where a sentence won't do. */
  html?: string;
  /** Three when it is missing. */
  pictures?: number;
  recommended?: boolean;
  /** Further badges. */
  badges?: string[];
  soldOut?: boolean;
  /** The first value of each option costs `price`; each later one a fifth more. */
  options?: Record<string, string[]>;
  /** The values of a combination that isn't made, in the order of the options. */
  notMade?: string;
  kind?: 'PHYSICAL' | 'DIGITAL' | 'APPOINTMENT' | 'PLAN';
  lasts?: { value: number; unit: 'MINS' | 'DAYS' | 'WEEKS' | 'MONTHS' | 'SESSIONS' };
  /** Of an appointment: fixed ones when it is missing, any that the shopper proposes, or none that is free. */
  times?: 'FIXED' | 'ANY' | 'BOOKED';
  over?: ('WHATSAPP' | 'G-MEET' | 'ZOOM' | 'PHONE CALL' | 'FORM')[];
  /** Asked before it is bought. */
  questions?: QuestionSeed[];
  /** Asked of those who enquire; without a price it is `questions`. */
  enquiry?: QuestionSeed[];
  /** What a service consists of. */
  breakdown?: string[];
  /** A note for those who have bought it. */
  note?: string;
  clip?: 'potter' | 'petals' | 'steam';
  /** What becomes of it, or of the whole cart, once it lies in one. */
  inCart?: {
    /** Sold out since. */
    isGone?: boolean;
    /** The seller has changed it since. */
    hasChanged?: boolean;
    /** The status of its line, or of the cart. */
    line?: string;
    cart?: string;
    /** Why nobody can pay. */
    outage?: string;
  };
};
