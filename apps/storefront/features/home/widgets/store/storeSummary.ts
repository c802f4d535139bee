/** What a feed tells of a store. */
export type StoreSummary = {
  id: string;
  slug: string;
  name: string;
  brandImage?: string;
  backgroundImage?: string;
  /** False for one that has closed for good. */
  enabled?: boolean;
  categories?: string[];
  followerCount?: number;
  badges?: { badgeType?: string }[];
  bio?: string;
  /** Filled in when the store delivers across the country. */
  interDeliveryConfigType?: string;
  address?: { city?: string };
  isStoreFollowed?: boolean;
};
